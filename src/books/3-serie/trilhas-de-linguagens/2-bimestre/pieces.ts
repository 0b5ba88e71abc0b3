import { choice } from '#book/write.ts';

type Statement = readonly [text: string, isTrue: boolean, why: string];

/** The four statements that close each topic's activities. Nobody counts them, and Prof. Velmo keeps quiet. */
export const statements = (topic: string, ...items: Statement[]) =>
  choice(topic, {
    title: 'Verdadeiro ou falso?',
    options: ['V', 'F'],
    items: items.map(([text, isTrue, why]) => ({ text, answer: isTrue ? 0 : 1, why })),
    words: { score: '' },
    mascot: false,
  });
