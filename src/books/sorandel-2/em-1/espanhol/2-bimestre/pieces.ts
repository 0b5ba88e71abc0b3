// What the ten lessons of this book share.
import type { Activity } from '#book/activities/activity.ts';
import { gaps, match, memory } from '#book/write.ts';

export { games } from '../lesson.ts';
export { freeSentence } from './activities/free-sentence/record.ts';

type Pairs = readonly (readonly [string, string])[];

/** Each infinitive in capitals, and what "yo" says in the past. */
export const verbs = (lesson: string, pairs: Pairs): Activity =>
  memory(`${lesson}-verbos`, {
    title: '🎴 Verbos de ontem',
    instruction: 'Ache o infinitivo e a forma que “yo” usa no passado.',
    symbol: '🎴',
    pairs,
  });

/** Foods with their articles, in Spanish and in Portuguese. */
export const foods = (lesson: string, pairs: Pairs): Activity =>
  memory(`${lesson}-comidas`, {
    title: '🍽️ A despensa',
    instruction: 'Ache o mesmo alimento nas duas línguas. Repare nos artigos.',
    symbol: '🍽️',
    voiceLang: 'es-ES',
    pairs,
  });

export const dishes = (lesson: string, pairs: Pairs): Activity =>
  match(lesson, {
    title: '🥘 Cada prato na sua história',
    pairs,
    words: { right: '🎉 Parabéns! Todos combinados corretamente!' },
  });

type Past = readonly [
  /** With a `___` where she types, and the infinitive in brackets. */
  sentence: string,
  answer: string,
  why: string,
];

/** Verbs to put into the past. Accents count; capitals don't. */
export const past = (lesson: string, ...items: Past[]): Activity =>
  gaps(lesson, {
    title: '✍️ Escreva o verbo no passado',
    instruction: 'Digite uma forma do pretérito indefinido em cada frase. Os acentos contam.',
    form: 'typed',
    check: 'end',
    words: {
      right: '**{correct}/{total} corretas!** 🎉 ¡Perfecto! Você dominou o pretérito indefinido!',
      wrong: '**{correct}/{total} corretas!**',
      eachRight: '✅ Frase {n}: Correto! {why}',
      eachWrong: '❌ Frase {n}: A resposta correta é: **{answer}**. {why}',
    },
    items: items.map(([text, answer, why], at) => ({
      text: `**${at + 1}.** ${text}`,
      answer,
      why,
    })),
  });
