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
];

export const solve: Solve<Gauge> = async (card, { readings }, { press }) => {
  const slider = card.getByRole('slider');
  await press(slider);
  for (const { from, text } of readings) {
    await slider.fill(String(from));
    await card.getByText(text.replace(/\*/g, '')).waitFor();
  }
};
