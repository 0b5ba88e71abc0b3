/*
 * Offers one sample for each way of checking, and plays any of them through in a browser.
 * `data-home` on the pool's buttons tells the solver which zone is right, so it needs no list of
 * answers.
 */
import { button, shownAsWrong, type Solve } from '../solving.ts';
import { sortZones, type Sort } from './record.ts';

const zones = [
  { emoji: '📜', label: 'Fonte primária', items: ['Carta de um seringueiro', 'Moeda de 1903'] },
  { emoji: '📚', label: 'Fonte secundária', items: ['Livro didático', 'Documentário'] },
];

export const samples = [
  sortZones('cada', {
    title: 'Julgado a cada toque',
    instruction: 'Toque em um item, depois no lugar dele.',
    zones,
  }),
  sortZones('volta', { title: 'O errado volta', check: 'again', zones }),
  sortZones('fim', { title: 'Julgado no fim', check: 'end', zones }),
];

export const solve: Solve<Sort> = async (card, { zones, check }, { press, slip }) => {
  const pool = card.locator('.sort-pool > button');
  const placeFirst = async (offset = 0) => {
    const home = Number(await pool.first().getAttribute('data-home'));
    await press(pool.first());
    await press(card.locator('.sort-label').nth((home + offset) % zones.length));
  };
  // Offset 1 picks the next zone, which is wrong: with two zones, home 1 gives (1 + 1) % 2 = 0.
  // Under `end` the item must then be taken back, or the loop below would not find it.
  if (slip) {
    await placeFirst(1);
    if (check === 'end') await press(button(card, 'Verificar'));
    await shownAsWrong(card);
    if (check === 'end') await press(card.locator('.act-option.wrong'));
  }
  while (await pool.count()) await placeFirst();
  if (check === 'end') await press(button(card, 'Verificar'));
};
