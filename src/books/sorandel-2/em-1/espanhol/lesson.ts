// How a lesson is written down: every sentence beside its translation, word pairs as a dictionary.
import type { Activity } from '#book/activities/activity.ts';
import type { LanguageExplainItem, LanguageRound } from '#book/activities/sentence-lab/record.ts';

import { memory, sentenceLab } from '#book/write.ts';

export { round } from '#book/write.ts';

/** What the two cards of all lessons of a book say. Their titles end with the lesson's topic. */
interface LessonTexts {
  builder: { title: string; subtitle: string; summaryTitle: string };
  memory: { title: string; subtitle: string };
}

/** A lesson is a section for `KLVLanguageGames.mountBook`. */
export const lessonsWith =
  ({ builder, memory }: LessonTexts) =>
  (sectionId: string, topic: string, rounds: LanguageRound[], words: Record<string, string>) => ({
    sectionId,
    builder: {
      ...builder,
      title: `${builder.title} · ${topic}`,
      prompt: 'Traduza esta frase:',
      voiceLang: 'es-ES',
      rounds,
    },
    memory: { ...memory, title: `${memory.title} · ${topic}`, pairs: Object.entries(words) },
  });

/** A lesson's sentences and word pairs, as activities of its page. */
export const games = ({
  sectionId,
  builder: { title, subtitle, ...lab },
  memory: cards,
}: ReturnType<ReturnType<typeof lessonsWith>>): Activity[] => [
  sentenceLab(sectionId, { title: `🧩 ${title}`, instruction: subtitle, ...lab }),
  memory(sectionId, {
    title: `🧠 ${cards.title}`,
    instruction: cards.subtitle,
    voiceLang: lab.voiceLang,
    pairs: cards.pairs,
  }),
];

/** Explains a word or phrase of the sentence; the examples are in the language of the lesson. */
export const explain = (
  label: string,
  title: string,
  text: string,
  ...examples: [string, string]
): LanguageExplainItem => ({ label, title, text, examples });
