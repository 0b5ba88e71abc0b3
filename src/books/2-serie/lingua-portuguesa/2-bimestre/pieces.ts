// What every unit of this book has after its lessons.
import { gaps, trueFalse } from '#book/write.ts';

type Statement = readonly [statement: string, isTrue: boolean, why: string];

/** Statements that are answered once. */
export const statements = (unit: string, ...items: Statement[]) =>
  trueFalse(unit, {
    title: 'Verdadeiro ou falso?',
    items: items.map(([text, isTrue, why]) => [
      text,
      isTrue,
      `${isTrue ? 'VERDADEIRO.' : 'FALSO.'} ${why}`,
    ]),
    words: { right: '✅ {why}', wrong: '❌ {why}' },
  });

type Sentence = readonly [text: string, answer: string, ...also: string[]];

/** Two sentences with a word to type in each; other words around it do no harm. */
export const complete = (unit: string, ...sentences: [Sentence, Sentence]) =>
  gaps(unit, {
    title: 'Complete a frase',
    instruction: 'Escreva a palavra que falta em cada lacuna.',
    form: 'typed',
    check: 'end',
    within: true,
    items: sentences.map(([text, answer, ...also]) => ({ text, answer, also })),
    words: {
      right: '✅ Correto! Excelente!',
      wrong: '❌ Verifique suas respostas. Dica: {answer}',
    },
  });
