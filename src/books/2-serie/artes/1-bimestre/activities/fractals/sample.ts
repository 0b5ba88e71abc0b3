/*
 * Gives an example card with two different kinds of drawing, and a solver that presses every
 * button once, which is what completes the activity. It doesn't wait for a drawing to be finished.
 */
import type { Solve } from '#book/activities/solving.ts';
import { fractals, type Fractals } from './record.ts';

export const samples = [
  fractals('dois', {
    title: 'Dois desenhos',
    drawings: [
      { kind: 'tree', label: '🌳 Árvore', text: 'Cada galho se abre em três galhos menores.' },
      { kind: 'fern', label: '🌿 Samambaia', text: 'Cada raminho repete a folha inteira.' },
    ],
  }),
];

export const solve: Solve<Fractals> = async (card, _record, { press }) => {
  for (const button of await card.locator('[data-kind]').all()) await press(button);
};
