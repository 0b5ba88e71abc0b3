/*
 * Gives an example card and a solver that proves it works by waiting for each figure to show its
 * final number.
 */
import type { Solve } from '#book/activities/solving.ts';
import { counter, type Counter } from './record.ts';

export const samples = [
  counter('porto', {
    title: 'Um dia no porto',
    figures: [
      { to: 42, text: 'Canoas que chegaram.', source: 'Exemplo inventado.' },
      { to: 300, suffix: 'kg', text: 'Farinha descarregada.', source: 'Exemplo inventado.' },
    ],
  }),
];

/** It needs only to be seen. */
export const solve: Solve<Counter> = async (card, { figures }) => {
  // The count starts only once the card is in view, so without this the waits below could run out.
  await card.scrollIntoViewIfNeeded();
  // The figures on the card are matched to the record by their order.
  for (const [at, { to }] of figures.entries())
    await card.locator('[data-to]').nth(at).getByText(String(to), { exact: true }).waitFor();
};
