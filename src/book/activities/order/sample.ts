import { button, shownAsWrong, type Solve } from '../solving.ts';
import { order, type Order } from './record.ts';

export const samples = [
  order('borracha', {
    title: 'Do mato ao porto',
    instruction: 'Ponha as etapas na ordem.',
    items: [
      'Riscar a seringueira',
      'Recolher o látex',
      'Defumar a borracha',
      'Descer o rio com a carga',
    ],
  }),
];

export const solve: Solve<Order> = async (card, { items }, { press, slip }) => {
  if (slip) {
    await press(button(card, 'Verificar'));
    await shownAsWrong(card);
  }
  for (const at of items.keys()) {
    while ((await card.locator('li').nth(at).getAttribute('data-row')) !== String(at))
      await press(card.locator(`[data-row="${at}"] [data-step="-1"]`));
  }
  await press(button(card, 'Verificar'));
};
