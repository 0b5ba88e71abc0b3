// What the home page makes of a game's invitation or answer that waits among the unread messages.
import * as events from '../../people/game-events.ts';
import type { ChatMessageRow } from '../../people/messages.ts';

/**
 * These fields match unreadColumns, the columns that the watches select; a field added here must
 * be added there too.
 */
export type Unread = Pick<
  ChatMessageRow,
  'id' | 'sender_id' | 'receiver_id' | 'content' | 'type' | 'created_at'
>;

export interface Invitation {
  message: Unread;
  event: events.GameEventEnvelope;
  /** In milliseconds. */
  expiry: number;
}

/**
 * Accept and decline send an answer first, accept and open lead to the board, and dismiss merely
 * settles the message.
 */
export type InviteAction = 'accept' | 'decline' | 'open' | 'dismiss';

/**
 * The card pair is for the floating card and the rest for the box that it opens. Without a
 * secondary choice that button is hidden.
 */
export interface InviteView {
  card: [title: string, text: string];
  kicker: string;
  title: string;
  body: string;
  meta: string;
  primary: [label: string, action: InviteAction];
  secondary?: [label: string, action: InviteAction];
}

/** Null for a move and for any other message. */
export function invitationOf(message: Unread): Invitation | null {
  const event = events.gameEventOf(message);
  if (!event || !['invite', 'accept', 'decline'].includes(event.kind ?? '')) return null;
  // Its own times, as its names, are whatever the sender has written.
  return { message, event, expiry: events.timeOf(message.created_at) + events.INVITE_TTL_MS };
}

/**
 * The last instant already counts as expired: with a lifetime of 120 seconds, an invitation is
 * valid 119 seconds after its sending and no longer at 120.
 */
export const isExpired = ({ expiry }: Invitation, now = Date.now()): boolean => expiry <= now;

/** Its players are the message's own two people: nobody invites or answers for another. */
export function isGenuine({ message, event }: Invitation): boolean {
  const players = [event.inviterId, event.inviteeId];
  // An invitation travels from inviter to invitee, and an answer travels back. If ana invites bia,
  // the invite must come from ana to bia, and the accept or decline from bia to ana.
  const [from, to] = event.kind === 'invite' ? players : players.reverse();
  return from === message.sender_id && to === message.receiver_id;
}

const nameOr = (name: unknown, otherwise: string) =>
  (typeof name === 'string' && name) || otherwise;

/** `sender` is the name that the school knows of. */
export function viewOf({ event }: Invitation, sender?: string): InviteView {
  if (event.kind === 'invite') {
    return {
      card: ['Convite', `${sender ?? 'Aluno'} quer jogar`],
      kicker: 'Convite recebido',
      title: 'Convite para jogar online',
      body: `${sender ?? 'Um aluno'} convidou voce para uma partida online. Ao aceitar, o tabuleiro abre sincronizado para os dois jogadores.`,
      meta: 'Expira em 2 minutos',
      primary: ['Aceitar', 'accept'],
      secondary: ['Recusar', 'decline'],
    };
  }
  const other = sender ?? 'Aluno';
  if (event.kind === 'accept') {
    return {
      card: ['Partida pronta', `${other} aceitou`],
      kicker: 'Resposta do convite',
      title: 'Partida liberada',
      body: `${other} aceitou seu convite. O tabuleiro online ja pode ser aberto para comecar o jogo.`,
      meta: 'Sincronizacao pronta',
      primary: ['Abrir partida', 'open'],
      secondary: ['Fechar', 'dismiss'],
    };
  }
  // Only a decline is left here, since invitationOf lets no fourth kind through.
  return {
    card: ['Convite', `${other} recusou`],
    kicker: 'Resposta do convite',
    title: 'Convite recusado',
    body: `${other} recusou jogar agora. Voce pode voltar para a sala de jogos e enviar outro convite depois.`,
    meta: 'Sem partida iniciada',
    primary: ['Entendi', 'dismiss'],
  };
}

/**
 * The match and both players keep their roles from the invitation, with no swap for the new
 * sender, because isGenuine itself turns the players round when it checks an answer.
 */
export const answerTo = ({ event }: Invitation, kind: 'accept' | 'decline'): string =>
  events.serialize({
    game: events.GAME_ID,
    kind,
    matchId: event.matchId,
    inviterId: event.inviterId,
    inviterName: nameOr(event.inviterName, 'Aluno'),
    inviteeId: event.inviteeId,
    inviteeName: nameOr(event.inviteeName, 'Aluno'),
    inviterSide: event.inviterSide || 'X',
    createdAt: new Date().toISOString(),
  });

/** The board, as the message's receiver opens it. */
export function boardAddress({ message, event }: Invitation): string {
  const inviterSide = events.normalizeSide(event.inviterSide);
  // The receiver of an invite is the invitee and gets the other side; the receiver of an answer is
  // the inviter and keeps their own. With inviterSide X, an invite opens the board as O and an
  // accept as X.
  const otherSide = inviterSide === 'X' ? 'O' : 'X';
  return events.buildTicTacToeHref('/games/jogo-da-velha/partida.html', {
    mode: 'online',
    matchId: event.matchId,
    opponentId: message.sender_id,
    side: event.kind === 'invite' ? otherSide : inviterSide,
    inviteId: message.id,
  });
}
