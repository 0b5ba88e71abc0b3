/*
 * Gives one example with three percentages, and a solver that opens its bars in turn.
 */
import type { Solve } from '../solving.ts';
import { barChart, type BarChart } from './record.ts';

/**
 * With the unit `%` and no `full`, `fullOf` gives 100, so 92 falls short of a full bar although it
 * is the largest value.
 */
export const samples = [
  barChart('boato', {
    title: 'O título correu sozinho',
    unit: '%',
    bars: [
      {
        label: 'Leram o título',
        value: 92,
        text: 'O título cabe na tela de quem só está passando.',
      },
      {
        label: 'Abriram o texto',
        value: 18,
        text: 'Só elas souberam **em que cidade** faltou água.',
      },
      { label: 'Repassaram', value: 75, text: 'Mais da metade passou adiante o que não abriu.' },
    ],
    source: 'Exemplo inventado: nenhuma pesquisa mediu esses números.',
  }),
];

export const solve: Solve<BarChart> = async (card, _record, { press }) => {
  for (const bar of await card.getByRole('button').all()) await press(bar);
};
