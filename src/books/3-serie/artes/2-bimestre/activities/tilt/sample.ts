/*
 * Holds one example with three hanging cards, and a `solve` that presses the icon of each, which
 * is enough to finish it.
 */
import type { Solve } from '#book/activities/solving.ts';
import { tilt, type Tilt } from './record.ts';

export const samples = [
  tilt('bastidores', {
    title: 'Pendurados na vara',
    instruction: 'Passe o dedo sobre os cartões.',
    cards: [
      { icon: '🪢', title: 'Corda', text: 'Desce a lua e sobe o castelo.' },
      { icon: '💡', title: 'Refletor', text: 'Diz para onde se olha.' },
      {
        icon: '🧵',
        title: 'Cortina',
        text: 'É a primeira coisa que se vê, e ninguém lembra dela.',
      },
    ],
  }),
];

export const solve: Solve<Tilt> = async (card, _record, { press }) => {
  // `all()` doesn't wait for elements, it takes those that are there. That works because the cards
  // are looked up, not drawn, when the activity wakes.
  for (const icon of await card.locator('.tilt-icon').all()) await press(icon);
};
