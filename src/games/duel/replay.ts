// An online match has no record of its own: it is what its messages add up to.
import * as events from '../../people/game-events.ts';
import type { ChatMessageRow } from '../../people/messages.ts';
import { createBoardState, otherSide, playTurn, type MatchBoardState } from './board.ts';

export type MatchMessage = Pick<
  ChatMessageRow,
  'id' | 'sender_id' | 'receiver_id' | 'content' | 'read_at' | 'created_at'
>;

export type Phase = 'idle' | 'waiting' | 'active' | 'declined' | 'expired' | 'finished';

export interface OnlineMatch extends MatchBoardState {
  phase: Phase;
  /** The player's own. */
  side: events.Side;
  /**
   * Null until an invite is found among the messages.
   */
  invitePayload: events.GameEventEnvelope | null;
  opponentName: string;
  opponentSerie: string;
}

export interface Seat {
  matchId: string;
  playerId: string;
  /** Holds until the invite is found. */
  side: events.Side;
  opponent?: { name: string; serie: string | null };
}

export function deriveOnlineMatchState(
  messages: MatchMessage[],
  { matchId, playerId, side, opponent }: Seat,
  now: number,
): OnlineMatch {
  // Keeps this match's events in message order, each with the row's real sender, because the names
  // inside a message are only what its text claims.
  const told = messages.flatMap((message) => {
    const event = events.gameEventOf(message);
    if (event?.matchId !== matchId) return [];
    // When it was sent the school knows better than the sender.
    const sent = { ...event, createdAt: message.created_at, expiresAt: undefined };
    return [{ event: sent, by: message.sender_id }];
  });
  // The first invite counts, and only if the inviter it names also sent it.
  const invite = told.find(
    ({ event, by }) => event.kind === 'invite' && by === event.inviterId,
  )?.event;
  if (!invite) {
    const unknown = { invitePayload: null, opponentName: '', opponentSerie: '' };
    return { ...createBoardState(), ...unknown, side, phase: matchId ? 'waiting' : 'idle' };
  }

  const inviterSide = events.normalizeSide(invite.inviterSide);
  // Whoever isn't the inviter is seated on the invited side.
  const invited = invite.inviterId !== playerId;
  const match: OnlineMatch = {
    ...createBoardState(inviterSide),
    invitePayload: invite,
    phase: invited ? 'idle' : 'waiting',
    side: invited ? otherSide(inviterSide) : inviterSide,
    opponentName: opponent?.name ?? (invited ? 'Aluno' : 'Aluno convidado'),
    opponentSerie: opponent?.serie ?? '',
  };

  // Only the invited student's answers count, and the last one wins: a decline followed by an
  // accept leaves the match active.
  const answer = told
    .filter(({ by }) => by === invite.inviteeId)
    .map(({ event }) => event.kind)
    .filter((kind) => kind === 'accept' || kind === 'decline')
    .pop();
  if (answer === 'decline') return { ...match, phase: 'declined' };
  if (answer === 'accept') match.phase = 'active';
  else if (events.isInviteExpired(invite, now)) return { ...match, phase: 'expired' };

  for (const { event, by } of told) {
    // `playTurn` changes `match`, so the mover is worked out anew for each message. If the inviter
    // has X and O is next, only the invitee's move for O counts; another X is passed over.
    const mover = match.next === inviterSide ? invite.inviterId : invite.inviteeId;
    const counts = event.kind === 'move' && event.side === match.next && by === mover;
    if (counts && typeof event.cell === 'number') playTurn(match, event.cell);
  }
  // Comes last, because a win takes the place of 'active'.
  if (match.winner) match.phase = 'finished';
  return match;
}
