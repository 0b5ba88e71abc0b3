/*
 * Gives a short breathing exercise as the sample and plays it to its end on a simulated clock.
 */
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

/** The page's clock leaps from phase to phase, so that no test waits. */
export const solve: Solve<Timer> = async (card, { phases, cycles = 1, words }, { press }) => {
  // Must come before the press, so that the phase timers start on the simulated clock. The sample
  // then takes four leaps of 1000 ms.
  await card.page().clock.install();
  await press(card.getByRole('button'));
  for (let cycle = 0; cycle < cycles; cycle += 1)
    for (const { ms } of phases) await card.page().clock.fastForward(ms);
  await card.getByText(words?.end ?? 'Concluído!', { exact: true }).waitFor();
};
