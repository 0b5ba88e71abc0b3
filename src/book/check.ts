// Reads a whole book and tells what is wrong with it and what is still missing.
// The rules' tests run it over every book, the build over every finished one.
import { quizHolders, topicsOf, type Book, type Topic } from './book.ts';
import { lessonProblems } from './activities/language-lesson/check.ts';
import type { Activity } from './activities/records.ts';
import { quizProblems } from './quiz/check.ts';
import { readingProblems } from './reading/check.ts';
import { drawingsOf } from './reading/drawings.ts';
import { lengths, same, text, type Problem } from './texts.ts';

export function bookProblems(book: Book): Problem[] {
  const figures = drawingsOf(book);
  const topics = topicsOf(book);
  return [
    ...readingProblems('presentation', book.presentation, figures),
    ...book.sections.flatMap(({ id, reading = [], quiz }) => [
      ...readingProblems(`${id}, reading`, reading, figures),
      ...(quiz ? quizProblems(id, quiz, book) : []),
    ]),
    ...topics.flatMap((topic) => topicProblems(topic, book, figures)),
    ...same(
      'book',
      'id',
      topics.map(({ id }) => id),
    ),
    ...same(
      'book',
      'activity',
      topics.flatMap(({ activities }) => activities.map(({ type, name }) => `${type} ${name}`)),
    ),
    ...same(
      'book',
      'question',
      quizHolders(book).flatMap(({ quiz }) => quiz?.questions.map(({ q }) => q) ?? []),
    ),
    ...Object.entries(book.phrases).flatMap(([name, phrases]) => [
      ...phrases.flatMap((phrase) => text(`phrases, ${name}`, phrase)),
      ...same(`phrases, ${name}`, 'phrase', phrases),
    ]),
    ...Object.entries(book.skills).flatMap(([code, { desc }]) => text(`skill ${code}`, desc)),
  ];
}

/** Stops the build at a finished book that isn't. */
export function refuseUnfinished(book: Book): void {
  const problems = bookProblems(book).map(({ where, what }) => `${where}: ${what}`);
  if (problems.length > 0) throw new Error(`${book.address}\n${problems.join('\n')}`);
}

export function topicProblems(topic: Topic, book: Book, figures: readonly string[]): Problem[] {
  const { id, questions, curiosities = [] } = topic;
  return [
    ...readingProblems(`${id}, reading`, topic.reading, figures),
    ...(topic.parts ?? []).flatMap(({ title, reading }) =>
      readingProblems(`${id}, ${title}`, reading, figures),
    ),
    ...topic.activities.flatMap((activity) => activityProblems(id, activity)),
    ...questions.flatMap(({ ask, hint }, index) => [
      ...text(`${id}, open question ${index + 1}`, ask),
      ...text(`${id}, hint ${index + 1}`, hint, lengths.hint),
    ]),
    ...same(
      id,
      'hint',
      questions.map(({ hint }) => hint),
    ),
    ...curiosities.flatMap((fact) => text(`${id}, curiosity`, fact, lengths.curiosity)),
    ...(topic.quiz ? quizProblems(id, topic.quiz, book) : []),
  ];
}

function activityProblems(id: string, activity: Activity): Problem[] {
  const where = `${id}, ${activity.type} ${activity.name}`;
  switch (activity.type) {
    case 'choice-round':
      return [
        ...activity.items.flatMap((item) => [...text(where, item.text), ...text(where, item.why)]),
        ...same(
          where,
          'statement',
          activity.items.map((item) => item.text),
        ),
      ];
    case 'language-lesson':
      return lessonProblems(activity).map((what) => ({ where, what }));
    case 'sort-zones': {
      const labels = activity.zones.flatMap((zone) => zone.items);
      return [
        ...labels.flatMap((label) => text(where, label, lengths.label)),
        ...same(where, 'item', labels),
      ];
    }
  }
}
