// What the match page says in each state of a match.
import type { Side } from '../../people/game-events.ts';
import type { MatchBoardState } from './board.ts';
import type { OnlineMatch, Phase } from './replay.ts';

/**
 * `renderWording` reads these by position. The kind becomes a class of the pill, and without one
 * the pill keeps its plain look.
 */
export type Status = [title: string, text: string, pill: string, kind?: 'live' | 'warn'];

/**
 * All that `renderWording` needs, so that the table draws the words of both modes without knowing
 * which one is open.
 */
export interface Wording {
  status: Status;
  identity: [name: string, meta: string];
  /**
   * A function, because `renderWording` asks for X and O in turn and writes each answer to that
   * side's card.
   */
  card(side: Side): [name: string, line: string];
  /** Whose card is lit. */
  active: Side | null;
}

/** What stays the same throughout a mode. */
export const modeTexts = {
  local: {
    title: 'Partida local',
    copy: 'O tabuleiro local agora fica em uma pagina separada da sala do jogo. A cada quarta peca de um lado, a mais antiga some antes da nova jogada.',
    caption: 'Modo local aberto em pagina separada.',
    rule: ' antes da quarta peca de um lado entrar, a mais antiga desse mesmo lado sai do tabuleiro e abre novo espaco.',
  },
  online: {
    title: 'Partida online',
    copy: 'Este tabuleiro separado acompanha o convite entre alunos. O jogo segue sem empate fixo: as pecas antigas desaparecem e novos espacos surgem.',
    caption: 'Tabuleiro online vinculado ao convite atual.',
    rule: ' ao iniciar a quarta peca de um lado, a mais antiga daquele mesmo lado desaparece antes da nova jogada.',
  },
};

/**
 * Sentences use these names, while the status titles show the bare letter.
 */
const names = { X: 'X', O: 'Circulo' };
const over = 'Duelo encerrado';

/**
 * Begins with a space so that it can follow another sentence, and is empty when the last turn took
 * no mark away. For a removed X and 'para abrir espaco' it gives " A peca mais antiga do X saiu do
 * tabuleiro para abrir espaco."
 */
const removal = ({ removed }: MatchBoardState, why: string) =>
  removed ? ` A peca mais antiga do ${removed.side} saiu do tabuleiro ${why}.` : '';

export function localWording(state: MatchBoardState): Wording {
  const { winner, next } = state;
  // No kind is given while the match runs, so the pill is highlighted only for a win.
  const status: Status = winner
    ? [
        `Vitoria do ${winner}`,
        `O jogador ${names[winner]} alinhou tres simbolos primeiro.`,
        'Partida encerrada',
        'live',
      ]
    : [`Vez do ${next}`, `O jogador ${names[next]} faz a proxima jogada.`, 'Modo local ativo'];
  // Added to either text: a winning turn can also have taken a mark off the board.
  status[1] += removal(state, 'para abrir espaco');
  // Knows nothing of a win, so the card below asks for the winner first.
  const line = (side: Side) => (side === next ? 'Sua vez agora' : 'Aguardando a vez');
  return {
    status,
    identity: ['Partida local', 'Dois jogadores no mesmo aparelho. X comeca.'],
    card: (side) => [`Jogador ${names[side]}`, winner ? over : line(side)],
    active: winner ? null : next,
  };
}

/**
 * The name is empty until the invite is found. The live messages of the match page use this
 * fallback too.
 */
export const opponentOf = (match: OnlineMatch): string => match.opponentName || 'O outro aluno';

/**
 * Builds the words of every phase and picks one. The `Record` type makes the compiler ask for an
 * entry when a phase is added.
 */
function statusOf(match: OnlineMatch): Status {
  const other = opponentOf(match);
  // Used in the two active texts only; the other phases don't speak of removed marks.
  const removed = removal(match, 'antes da nova jogada');
  const byPhase: Record<Phase, Status> = {
    waiting: [
      'Convite enviado',
      `${other} ainda nao aceitou o desafio no sino de notificacoes.`,
      'Aguardando resposta',
    ],
    expired: [
      'Convite expirado',
      'O convite ficou 2 minutos sem resposta e expirou. Volte para a sala do duelo para enviar outro.',
      'Convite expirado',
      'warn',
    ],
    declined: [
      'Convite recusado',
      `${other} recusou o duelo. Volte para a sala e envie outro convite.`,
      'Convite recusado',
      'warn',
    ],
    finished: [
      match.winner === match.side ? 'Voce venceu' : `${other} venceu`,
      'Uma linha completa foi formada. Se quiser revanche, volte para a sala do duelo.',
      'Partida encerrada',
      'live',
    ],
    active:
      match.next === match.side
        ? ['Sua vez', `Escolha uma casa vazia para jogar.${removed}`, 'Sua vez', 'live']
        : [
            `Vez de ${other}`,
            `Aguarde a proxima jogada. O tabuleiro atualiza automaticamente.${removed}`,
            'Partida online ativa',
            'live',
          ],
    idle: [
      'Partida online pronta',
      'Assim que o convite for aceito, o tabuleiro fica liberado.',
      'Modo online pronto',
    ],
  };
  return byPhase[match.phase];
}

/** `player` is the name of whoever may play here, else empty. */
export function onlineWording(match: OnlineMatch, player: string, linkIsWhole: boolean): Wording {
  // Empty parts are dropped before joining, so a missing grade leaves no loose dash. With both
  // missing the text is empty, and the identity line says that the other student is awaited.
  const against = [match.opponentName, match.opponentSerie].filter(Boolean).join(' - ');
  const own = player || 'Jogador online';
  const identity: Wording['identity'] = [
    own,
    against ? `Contra ${against}` : 'Aguardando o outro aluno',
  ];
  // Goes by the side that the replay gave her, so her own name is on the O card when she was
  // invited by X.
  const nameOf = (side: Side) => (side === match.side ? own : match.opponentName || 'Oponente');
  // The checks run from the outside in: an incomplete link is reported even to someone who isn't
  // signed in, since logging in wouldn't open a match.
  if (!linkIsWhole) {
    return {
      identity,
      status: [
        'Partida online nao encontrada',
        'Volte para a sala do duelo e abra um novo convite para gerar o tabuleiro.',
        'Link incompleto',
        'warn',
      ],
      card: (side) => [`Lado ${side}`, 'Sem partida ativa'],
      active: null,
    };
  }
  // Empty for an admin as well, because the match page keeps no player then.
  if (!player) {
    return {
      identity,
      status: [
        'Login necessario',
        'Entre com a conta de aluno para acompanhar esta partida online.',
        'Login ausente',
        'warn',
      ],
      card: (side) => [nameOf(side), 'Sem identidade ativa'],
      active: null,
    };
  }
  // Reached only with a whole link and a known player. It follows `next` in any phase without a
  // winner, whereas a card is lit only while the match is active.
  const line = (side: Side) =>
    side === match.next ? `Vez do ${side} agora` : 'Aguardando o outro lado';
  return {
    identity,
    status: statusOf(match),
    // A winner ends the talk of turns on both cards.
    card: (side) => [nameOf(side), match.winner ? over : line(side)],
    active: match.phase === 'active' ? match.next : null,
  };
}
