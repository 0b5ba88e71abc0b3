import { shuffle } from '../shuffle.ts';
import type { LanguageExplainItem, LanguageRound } from './record.ts';

/** One word chip. Two chips may carry the same word. */
export interface Token {
  label: string;
}

export const buildBank = ({ answer, distractors = [] }: LanguageRound, random?: () => number) =>
  shuffle(
    [...answer, ...distractors].map((label): Token => ({ label })),
    random,
  );

/** Which placed words stand right, and whether the sentence is. */
export function judgeSentence(
  { answer }: LanguageRound,
  placed: readonly Token[],
  anyCase = false,
) {
  const fold = (word = '') => (anyCase ? word.toLowerCase() : word);
  const marks = placed.map(({ label }, place) => fold(label) === fold(answer[place]));
  return { marks, right: placed.length === answer.length && marks.every(Boolean) };
}

/** A round without explanations still shows how its sentence is put together. */
export function explanationsOf({
  answer,
  explain,
}: LanguageRound): Required<LanguageExplainItem>[] {
  const items = explain?.length
    ? explain
    : [
        {
          label: 'Estrutura',
          title: 'Como a frase foi montada',
          text: 'Observe a ordem correta das palavras e compare com a tradução final.',
          examples: [answer.join(' ')],
        },
      ];
  return items.map(({ label, title, text, examples }, index) => ({
    label: label || `Ponto ${index + 1}`,
    title: title || label || '',
    text: text ?? '',
    examples: examples ?? [],
  }));
}
