// What the ten lessons of this book share.
import type { Activity } from '#book/activities/activity.ts';
import type { Gap } from '#book/activities/gaps/record.ts';
import { gaps, memory, sentenceLab } from '#book/write.ts';
import type { aula1 } from './lessons.ts';

/** A lesson's sentences and word pairs, as activities of its page. */
export const games = ({ sectionId, builder, memory: cards }: typeof aula1): Activity[] => {
  const { title, subtitle, ...lab } = builder;
  // The dot between name and lesson doesn't begin a line.
  const heading = (text: string) => text.replace(' ·', '\u00a0·');
  return [
    sentenceLab(sectionId, { title: `🧩 ${heading(title)}`, instruction: subtitle, ...lab }),
    memory(sectionId, {
      title: `🧠 ${heading(cards.title)}`,
      instruction: cards.subtitle,
      voiceLang: lab.voiceLang,
      pairs: cards.pairs,
    }),
  ];
};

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
