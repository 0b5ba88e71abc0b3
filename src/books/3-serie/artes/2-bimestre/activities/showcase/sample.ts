/*
 * Holds one example plinth with three things, and the steps that swap through them all in a
 * browser and then sign.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { showcase, type Showcase } from './record.ts';

export const samples = [
  showcase('deposito', {
    title: 'Do armário para o pedestal',
    instruction: 'Gire com o dedo. Troque o objeto, e assine quando tiver certeza.',
    things: [
      { icon: '🪣', name: 'Balde' },
      { icon: '☂️', name: 'Guarda-chuva' },
      { icon: '🪑', name: 'Cadeira' },
    ],
    plate: '{name}, objeto escolhido por quem assina',
  }),
];

export const solve: Solve<Showcase> = async (card, { things }, { press }) => {
  const plate = card.locator('.showcase-plate');
  // The first thing already stands there, so the names are awaited from the second on:
  // Guarda-chuva, Cadeira and then Balde, which shows that the row begins again after its end.
  for (const { name } of [...things.slice(1), things[0]!]) {
    await press(button(card, '🔁 Trocar o objeto'));
    await plate.filter({ hasText: name }).waitFor();
  }
  await press(button(card, '✍️ Assinar'));
  // The button changes its label once the plate is signed, so the new label proves that the press
  // took effect.
  await button(card, 'Tirar a assinatura').waitFor();
};
