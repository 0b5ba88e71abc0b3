import type { Solve } from '#book/activities/solving.ts';
import type { Common } from '#book/activities/activity.ts';
import { points } from './record.ts';

export const samples = [points('t1', { title: 'Seus pontos neste tópico' })];

/** It fills while she plays the other games; here ten sentences are right at once. */
export const solve: Solve<Common> = (card) =>
  card.evaluate((element: HTMLElement) => {
    for (let item = 100; item < 110; item += 1)
      document.dispatchEvent(
        new CustomEvent('book:hit', {
          detail: { activity: `sentence-lab-${element.dataset.name}`, item },
        }),
      );
  });
