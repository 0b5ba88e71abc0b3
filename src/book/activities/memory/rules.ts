import { shuffle } from '../shuffle.ts';

export interface MemoryCard {
  label: string;
  /** Cards match by their pair, whatever their words. */
  pair: number;
}

export interface MemoryGame {
  deck: readonly MemoryCard[];
  /** Places of the cards that lie face up and wait: none, one, or two that don't match. */
  open: readonly number[];
  matched: readonly number[];
  attempts: number;
}

export const dealMemory = (
  pairs: readonly (readonly [string, string])[],
  random?: () => number,
): MemoryGame => ({
  deck: shuffle(
    pairs.flatMap((labels, pair) => labels.map((label) => ({ label, pair }))),
    random,
  ),
  open: [],
  matched: [],
  attempts: 0,
});

/** The game after a tap on a card; the same game when the tap changes nothing. */
export function turnCard(game: MemoryGame, place: number): MemoryGame {
  const { deck, open, matched, attempts } = game;
  if (open.length === 2 || open.includes(place) || matched.includes(place)) return game;
  const [first] = open;
  if (first === undefined) return { ...game, open: [place] };
  if (deck[first]!.pair !== deck[place]!.pair) {
    return { ...game, open: [first, place], attempts: attempts + 1 };
  }
  return { deck, open: [], matched: [...matched, first, place], attempts: attempts + 1 };
}

/** Two cards that don't match turn face down again. */
export const turnBack = (game: MemoryGame): MemoryGame =>
  game.open.length === 2 ? { ...game, open: [] } : game;

/** A missed pair stays open long enough to read the card that was turned last. */
export const openFor = (label: string, least = 850): number => Math.max(least, label.length * 45);
