/*
 * Three ordering samples, one for each form, and a player that solves any of them. It leans on
 * `data-row`, which holds an item's right index and so tells where each row belongs, however the
 * page was shuffled.
 */
import { button, shownAsWrong, type Solve } from '../solving.ts';
import { order, type Order } from './record.ts';

const items = [
  'Riscar a seringueira',
  'Recolher o látex',
  'Defumar a borracha',
  'Descer o rio com a carga',
];

export const samples = [
  order('borracha', {
    title: 'Do mato ao porto',
    instruction: 'Ponha as etapas na ordem.',
    items,
  }),
  order('troca', { title: 'Do mato ao porto: trocando', form: 'swap', items }),
  order('numeros', {
    title: 'Do mato ao porto: numerando',
    form: 'numbers',
    keep: true,
    items,
    bands: [
      [100, '🏆', 'Você conhece o caminho da borracha!'],
      [0, '🔄', '{correct} de {total} na posição certa. Tente de novo.'],
    ],
  }),
];

export const solve: Solve<Order> = async (card, { items, form }, { press, slip }) => {
  const row = (at: number) => card.locator(`[data-row="${at}"]`);
  const numberAll = async (order: number[]) => {
    for (const at of order) await press(row(at).getByRole('button'));
  };
  if (slip) {
    // Four items are numbered as [3, 2, 1, 0], where none is right. The other forms are checked as
    // they were dealt.
    if (form === 'numbers') await numberAll([...items.keys()].reverse());
    await press(button(card, 'Verificar'));
    await shownAsWrong(card);
    if (form === 'numbers') {
      // Her number stays, and the row says its own.
      await row(0).getByText(`${items.length} ${items[0]} ❌ A posição correta é 1º.`).waitFor();
      // Every row has a number by now, and another tap would only take it off.
      await press(button(card, 'Reiniciar'));
    }
  }
  if (form === 'numbers') await numberAll([...items.keys()]);
  // Places are settled from the top down. An arrow lifts the wanted row one step a turn, while a
  // swap brings it there at once.
  for (const at of form === 'numbers' ? [] : items.keys()) {
    const standsAt = async () => card.locator('li').nth(at).getAttribute('data-row').then(Number);
    while ((await standsAt()) !== at) {
      if (form !== 'swap') await press(row(at).locator('[data-step="-1"]'));
      else await numberAll([at, await standsAt()]);
    }
  }
  await press(button(card, 'Verificar'));
};
