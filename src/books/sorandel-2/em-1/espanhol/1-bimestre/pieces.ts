// What the ten lessons of this book share.
import type { Activity } from '#book/activities/activity.ts';
import type { Gap } from '#book/activities/gaps/record.ts';
import { gaps } from '#book/write.ts';

export { games } from '../lesson.ts';

type Typed = readonly [
  /** With a `___` where she types. */
  sentence: string,
  answer: string,
  why: string,
  more?: Pick<Gap, 'hint' | 'also'>,
];

/** Sentences in which a word is missing. Accents count; capitals don't. */
export const typed = (lesson: string, ...items: Typed[]): Activity =>
  gaps(lesson, {
    title: '✍️ Escreva a palavra que falta',
    instruction: 'Digite uma palavra em cada frase. Os acentos contam.',
    form: 'typed',
    words: {
      right: '✅ ¡Correcto! {why}',
      wrong: '❌ Tente novamente. Resposta esperada: {answer}',
    },
    items: items.map(([text, answer, why, more]) => ({ text, answer, why, ...more })),
  });
