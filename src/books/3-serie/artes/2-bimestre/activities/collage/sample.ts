/*
 * Gives one sample poster with six scraps and the way to solve it: lay down all six, then choose
 * the last piece and take it off.
 */
import type { Solve } from '#book/activities/solving.ts';
import { collage, type Collage } from './record.ts';

export const samples = [
  collage('cartaz', {
    title: 'O cartaz da estreia',
    instruction: 'Monte um cartaz que não explique a peça.',
    scraps: [
      { text: 'HOJE', look: 'red' },
      { text: '🎭', look: 'yellow' },
      { text: 'última notícia', look: 'news' },
      { text: '🐟', look: 'blue' },
      { text: 'não empilhar', look: 'kraft' },
      { text: '🌙', look: 'black' },
    ],
  }),
];

export const solve: Solve<Collage> = async (card, _record, { press }) => {
  for (const scrap of await card.locator('.collage-scrap').all()) await press(scrap);
  // The last one lies on top, so nothing covers it.
  const last = card.locator('.collage-piece').last();
  await press(last);
  // The tools are disabled until a piece is chosen, so the choice must show first.
  await card.locator('.collage-piece[aria-pressed="true"]').waitFor();
  await press(card.getByRole('button', { name: 'Tirar' }));
  // The locator is looked up afresh: with the moon gone, the last piece is the one before it.
  await last.filter({ hasNotText: '🌙' }).waitFor();
};
