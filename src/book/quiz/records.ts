// The forms in which books keep an answered question on the device. They were fixed when the first
// pupil answered, so each book stays with its own.
import type { QuizItem } from './bank.ts';

export interface Answer {
  /** Position of the chosen option, as printed. */
  chosen: number;
  right: boolean;
  /** The explanation that was shown, where the book keeps it. */
  said?: string;
}

interface Form {
  entry: (quiz: string, index: number, card: string) => string;
  write: (answer: Answer, item: JudgedItem) => unknown;
  read: (record: Record<string, unknown>) => Answer;
}

export type JudgedItem = Pick<QuizItem, 'correct' | 'exps'>;

const byQuiz = (quiz: string, index: number) => `mc-${quiz}-${index}`;

const forms = {
  option: {
    entry: byQuiz,
    write: ({ chosen, right, said }) => ({ optIndex: chosen, correct: right, feedback: said }),
    read: ({ optIndex, correct, feedback }) => ({
      chosen: Number(optIndex),
      right: correct === true,
      said: String(feedback ?? ''),
    }),
  },
  card: {
    entry: (_, __, card) => `mcb-${card}`,
    write: ({ chosen, right, said }) => ({ optIdx: chosen, correct: right, fb: said }),
    read: ({ optIdx, correct, fb }) => ({
      chosen: Number(optIdx),
      right: correct === true,
      said: String(fb ?? ''),
    }),
  },
  block: {
    entry: (quiz, index) => `quiz-${quiz}-q${index}`,
    write: ({ chosen, right }) => ({ chosen, correct: right }),
    read: ({ chosen, correct }) => ({ chosen: Number(chosen), right: correct === true }),
  },
  full: {
    entry: byQuiz,
    write: ({ chosen, right }, { correct, exps }) => ({
      chosenIdx: chosen,
      correctIdx: correct,
      isCorrect: right,
      exps,
    }),
    read: ({ chosenIdx, isCorrect }) => ({ chosen: Number(chosenIdx), right: isCorrect === true }),
  },
} satisfies Record<string, Form>;

export type RecordForm = keyof typeof forms | 'none';

export const recordForm = (name: RecordForm): Form | undefined =>
  name === 'none' ? undefined : forms[name];
