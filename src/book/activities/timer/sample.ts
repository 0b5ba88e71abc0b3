import type { Solve } from '../solving.ts';
import { timer, type Timer } from './record.ts';

export const samples = [
  timer('sopro', {
    title: 'Dois sopros antes de falar',
    cycles: 2,
    phases: [
      { text: 'Puxe o ar', ms: 1000, size: 1.3 },
      { text: 'Sopre', ms: 1000 },
    ],
    words: { done: 'Agora, a palavra é sua.' },
  }),
];

/** Waits in real time: a false clock would stay with the page's other activities. */
export const solve: Solve<Timer> = async (card, { phases, cycles = 1, words }, { press }) => {
  await press(card.getByRole('button'));
  const lasts = cycles * phases.reduce((sum, { ms }) => sum + ms, 0);
  await card
    .getByText(words?.end ?? 'Concluído!', { exact: true })
    .waitFor({ timeout: lasts + 15_000 });
};
