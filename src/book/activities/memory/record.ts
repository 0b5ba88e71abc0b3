import { defineActivity, doubled, tooFew, type Common } from '../activity.ts';
import type { Bands } from '../closing.ts';

/** Find the two cards that belong together. */
export interface MemoryBoard {
  /** A term and its translation or meaning, or the same text twice. A card holds some 50 letters. */
  pairs: readonly (readonly [string, string])[];
  /** What the closed cards show. */
  symbol?: string;
  /** What is said below a finished board, by the share of attempts that found a pair. */
  bands?: Bands;
  /** How long two cards that don't match stay open, at least. */
  turnBack?: number;
  /** The language in which the first card of each pair is read aloud when it turns. */
  voiceLang?: string;
  /** All know `{found}`, `{total}` and `{attempts}`; `done` is said below a finished board. */
  words?: {
    pairs?: string;
    attempts?: string;
    /** Said below the board from the first pair on. */
    found?: string;
    done?: string;
  };
}

export type Memory = Common & MemoryBoard;

export const memory = defineActivity<Memory>({
  type: 'memory',
  instruction: 'Vire duas cartas e ache os pares.',
  crown: true,
  problems: ({ pairs }) => [
    tooFew('pairs', pairs),
    ...doubled(pairs.flatMap((pair) => [...new Set(pair)])),
  ],
});
