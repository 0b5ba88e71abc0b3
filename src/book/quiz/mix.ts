// Options in a new order at each visit. Letters stay; the texts move, each with its reason.
import { shuffle } from '../activities/shuffle.ts';
import type { JudgedItem } from './judge.ts';

/** `printed`: for each shown position, the one that the page was printed with. */
export type MixedItem = JudgedItem & { printed?: readonly number[] };

export function mixed(card: Element, { correct, accepted, exps }: JudgedItem): MixedItem {
  const places = [...card.querySelectorAll('.opt-text')];
  const texts = places.map(({ textContent }) => textContent);
  const printed = shuffle(places.map((_, position) => position));
  places.forEach((place, shown) => (place.textContent = texts[printed[shown]!]!));
  return {
    correct: printed.indexOf(correct),
    accepted: accepted === undefined ? undefined : printed.indexOf(accepted),
    exps: printed.map((position) => exps[position]!),
    printed,
  };
}
