/*
 * Supplies one example spectrum record, with three sides and distinct labels, and a solver that
 * presses the card's buttons one after another.
 */
import type { Solve } from '#book/activities/solving.ts';
import { spectrum, type Spectrum } from './record.ts';

export const samples = [
  spectrum('praca', {
    title: 'De quem é a praça?',
    left: 'mais regras',
    right: 'menos regras',
    sides: [
      { label: 'A zeladora', text: 'Com horário e portão, todo mundo cabe.' },
      { label: 'O sorveteiro', text: 'Uma placa na entrada resolve quase tudo.' },
      { label: 'A skatista', text: 'Quem usa a praça combina na hora.' },
    ],
    source: 'A linha mostra lugares, e não tamanhos nem notas.',
  }),
];

export const solve: Solve<Spectrum> = async (card, _record, { press }) => {
  // The buttons are collected once, before the first press, and each press is awaited so that no
  // two overlap.
  for (const side of await card.getByRole('button').all()) await press(side);
};
