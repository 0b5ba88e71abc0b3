/*
 * Example gauges, one with readings and one with amounts, and a solver that moves the slider and
 * looks for each reading.
 */
import type { Solve } from '../solving.ts';
import { gauge, type Gauge } from './record.ts';

export const samples = [
  gauge('formalidade', {
    title: 'Termômetro da formalidade',
    ends: ['Informal', 'Formal'],
    readings: [
      { from: 0, text: '“Me arruma uma caneta aí?”' },
      { from: 30, text: '“Você me empresta uma caneta?”' },
      { from: 71, text: '“A senhora poderia me emprestar uma caneta?”' },
    ],
  }),
  gauge('telas', {
    title: 'Um ano de telas',
    ends: ['nenhuma', 'o dia todo'],
    range: [0, 16],
    unit: 'horas por dia',
    start: 4,
    outputs: [
      { label: 'Por ano em telas', times: 365, unit: 'h' },
      { label: 'Livros de 300 páginas', times: 365 / 8 },
      { label: 'Do seu dia', times: 100 / 24, unit: '%', full: 100 },
    ],
  }),
];

export const solve: Solve<Gauge> = async (card, { readings = [] }, { press }) => {
  const slider = card.getByRole('slider');
  await press(slider);
  // A real move even where there are no readings, as in `telas`, for which the loop below does
  // nothing.
  await slider.press('ArrowRight');
  for (const { from, text } of readings) {
    await slider.fill(String(from));
    // The stars for bold and italics are not in the drawn text, so they are taken out before the
    // search.
    await card.getByText(text.replace(/\*/g, '')).waitFor();
  }
};
