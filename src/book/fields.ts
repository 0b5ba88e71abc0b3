// The fields that the kit can't do without. A misspelt one is missing under its right name.
import type { Book, QuizHolder, Topic } from './book.ts';
import type { Problem } from './texts.ts';

/**
 * Lists the names that the piece does have, so the misspelt one can be seen in the message.
 */
export const among = (piece: object) =>
  `missing or misspelt among ${Object.keys(piece).join(', ')}`;

/**
 * Only undefined counts as lost; an empty string, 0 or null passes. A question with q, rigth and
 * wrong gives: "right" is missing or misspelt among q, rigth, wrong.
 */
const lost = <Piece extends object>(where: string, piece: Piece, needed: (keyof Piece)[]) =>
  needed
    .filter((name) => piece[name] === undefined)
    .map((name): Problem => ({ where, what: `"${String(name)}" is ${among(piece)}` }));

/**
 * No quiz is no problem, but a quiz without questions is reported once and then treated as having
 * none. Questions are numbered from 1.
 */
const inQuiz = ({ id, quiz }: QuizHolder) =>
  quiz
    ? [
        ...lost(`${id}, quiz`, quiz, ['questions']),
        ...(quiz.questions ?? []).flatMap((question, at) =>
          lost(`${id}, quiz question ${at + 1}`, question, ['q', 'right', 'wrong']),
        ),
      ]
    : [];

const inTopic = (topic: Topic) => [
  ...lost(topic.id, topic, ['id', 'title', 'reading']),
  ...topic.questions.flatMap((one) => lost(`${topic.id}, open question`, one, ['ask', 'hint'])),
  ...inQuiz(topic),
];

/**
 * Missing sections or topics are reported and then read as empty lists, so the check goes on and
 * gathers the other problems too.
 */
export const lostFields = (book: Book): Problem[] => [
  ...lost('book', book, ['title', 'look', 'options', 'presentation', 'sections', 'skills']),
  ...lost('book', book, ['phrases', 'symbols', 'explanations']),
  ...(book.sections ?? []).flatMap((section) => [
    ...lost(`sections, ${section.id}`, section, ['id', 'title', 'about', 'topics']),
    ...(section.topics ?? []).flatMap(inTopic),
    ...inQuiz(section),
  ]),
];
