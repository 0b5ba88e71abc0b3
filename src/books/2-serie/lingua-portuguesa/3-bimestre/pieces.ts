// What every topic of this book has after its text.
import { gaps, match, trueFalse } from '#book/write.ts';
import { reread as rereadActivity } from './activities/reread/record.ts';

type Passage = readonly [topic: string, heading: string];

/** Links to headings that help with what follows, in this topic or in an earlier one. */
export const reread = (topic: string, ...passages: Passage[]) =>
  rereadActivity(topic, { title: 'Para reler antes', passages });

type Statement = readonly [statement: string, isTrue: boolean, why: string];

/** Statements that are answered once. */
export const statements = (topic: string, ...items: Statement[]) =>
  trueFalse(topic, {
    title: 'Verdadeiro ou falso?',
    items: items.map(([text, isTrue, why]) => [
      text,
      isTrue,
      `${isTrue ? 'Verdadeiro.' : 'Falso.'} ${why}`,
    ]),
    words: { right: '✅ {why}', wrong: '❌ {why}', score: '' },
  });

/** Four concepts and their partners. */
export const pairs = (topic: string, ...items: (readonly [concept: string, partner: string])[]) =>
  match(topic, {
    title: 'Ligue os pares',
    pairs: items,
    words: {
      score: '{correct} de {total} pares encontrados',
      right: '{correct} de {total} pares encontrados 🎉',
    },
  });

type Sentence = readonly [text: string, answer: string, ...also: string[]];

/** Sentences with a word to type. */
export const complete = (topic: string, ...sentences: Sentence[]) =>
  gaps(topic, {
    title: 'Complete a frase',
    instruction: 'Escreva a palavra que falta.',
    form: 'typed',
    items: sentences.map(([text, answer, ...also]) => ({ text, answer, also })),
    words: {
      right: '✅ Correto! Muito bem.',
      wrong: '❌ Ainda não. Releia o conteúdo e tente de novo.',
    },
  });
