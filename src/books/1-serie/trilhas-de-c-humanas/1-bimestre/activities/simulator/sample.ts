import type { Solve } from '#book/activities/solving.ts';
import type { Place, Simulator } from './record.ts';

/** Takes the first answer of every step. */
export const solve: Solve<Simulator> = async (card, { steps, verdicts }, { press }) => {
  let place: Place = 0;
  while (typeof place === 'number') {
    await press(card.locator('.act-option').first());
    place = steps[place]!.opts[0]!.next;
  }
  await card.locator(`.act-verdict.${verdicts[place]!.tone}`).waitFor();
};
