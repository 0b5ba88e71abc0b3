/*
 * Holds one sample rhythm and the steps that solve it on a card. They turn a hit off, play, ask
 * for the first rhythm again and stop, waiting each time for the card to show it.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { drums, type Drums } from './record.ts';

export const samples = [
  drums('goteira', {
    title: 'A goteira do Depósito',
    instruction: 'Toque nos números e mude o ritmo enquanto ele soa.',
    rows: [
      { voice: 'tambor', label: '🪣 Balde', hits: [1, 4, 7] },
      { voice: 'xeque', label: '💧 Goteira', hits: [1, 3, 5, 7] },
    ],
    words: { play: '▶️ Tocar', stop: '⏸️ Parar' },
  }),
];

export const solve: Solve<Drums> = async (card, { rows: [first], words }, { press }) => {
  const cell = (isOn: boolean) => card.locator(`.drums-cell[aria-pressed="${isOn}"]`);
  // Counted before the first press: 16 cells with 7 hits leave 9 off. Turning one off makes 10,
  // and the reset must bring back 9.
  const off = await cell(false).count();
  await press(cell(true).first());
  await press(button(card, words?.play ?? '▶️ Tocar Baque'));
  await card.locator('.drums-cell.now').first().waitFor();
  await press(button(card, words?.reset ?? '↩️ Ritmo original'));
  // `nth` counts from 0, so a first row with 3 hits is whole again when the one at 2 is there.
  await card
    .locator(`.drums-row:first-child .drums-cell[aria-pressed="true"]`)
    .nth(first!.hits.length - 1)
    .waitFor();
  if ((await cell(false).count()) !== off) throw new Error('the first rhythm has not come back');
  await press(button(card, words?.stop ?? '⏸️ Parar Baque'));
  await card.locator('.drums-cell.now').first().waitFor({ state: 'detached' });
};
