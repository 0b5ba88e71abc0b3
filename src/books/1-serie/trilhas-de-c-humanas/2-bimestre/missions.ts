// The two things that every mission ends with.
import { poll, reveal } from '#book/write.ts';

export const opinion = (name: string, question: string, ...options: string[]) =>
  poll(name, {
    title: '🗳️ Sua posição, recruta',
    question,
    options,
    mascot: { done: 'Você votou! Interessante perspectiva, recruta.' },
  });

/** Cases to think about, each with what opens when she has. */
export const scenarios = (
  name: string,
  title: string,
  ...cases: (readonly [situation: string, comment: string])[]
) =>
  reveal(name, {
    title,
    instruction: 'Pense na sua resposta e só depois toque no caso.',
    items: cases.map(([situation, comment]) => ({ title: situation, text: comment })),
  });
