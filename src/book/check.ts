// Reads a whole book and tells what is wrong with it and what is still missing.
// The rules' tests run it over every book, the build over every finished one.
import type { Book, Topic } from './book.ts';
import { lessonProblems } from './activities/language-lesson/check.ts';
import type { Activity } from './activities/records.ts';
import { letters, quizItems, type Quiz } from './quiz/bank.ts';
import type { Reading } from './reading/blocks.ts';
import { drawingsOf } from './reading/drawings.ts';

export interface Problem {
  where: string;
  what: string;
  /** Not written yet: allowed until the book is finished. */
  missing?: boolean;
}

/** Longest and shortest texts, in characters, that still fit a phone and say something. */
const lengths = {
  question: [40, 330],
  option: [3, 110],
  hint: [150, 480],
  label: [3, 48],
  curiosity: [80, 240],
} as const;

export function bookProblems(book: Book, folder: string): Problem[] {
  const figures = drawingsOf(folder);
  const topics = book.sections.flatMap((section) => section.topics);
  return [
    ...reading('presentation', book.presentation, figures),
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
      topics.flatMap((topic) => topic.quiz?.questions.map(({ q }) => q) ?? []),
    ),
    ...Object.entries(book.phrases).flatMap(([name, phrases]) => [
      ...phrases.flatMap((phrase) => text(`phrases, ${name}`, phrase)),
      ...same(`phrases, ${name}`, 'phrase', phrases),
    ]),
    ...Object.entries(book.skills).flatMap(([code, { desc }]) => text(`skill ${code}`, desc)),
  ];
}

/** Stops the build at a finished book that isn't. */
export function refuseUnfinished(book: Book, folder: string): void {
  const problems = bookProblems(book, folder).map(({ where, what }) => `${where}: ${what}`);
  if (problems.length > 0) throw new Error(`${book.address}\n${problems.join('\n')}`);
}

export function topicProblems(topic: Topic, book: Book, figures: readonly string[]): Problem[] {
  const { id, questions, curiosities = [] } = topic;
  return [
    ...reading(`${id}, reading`, topic.reading, figures),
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

function quizProblems(id: string, quiz: Quiz, book: Book): Problem[] {
  const { key, questions } = quiz;
  const problems: Problem[] = [];
  if (key.length !== questions.length)
    problems.push({
      where: `${id}, quiz`,
      what: `${questions.length} questions for a key of ${key.length} letters`,
    });

  const uses = Array.from(letters.slice(0, book.options.quiz.count), (letter) => key.split(letter));
  const counts = uses.map((parts) => parts.length);
  if (Math.max(...counts) - Math.min(...counts) > 1)
    problems.push({ where: `${id}, quiz`, what: `the key ${key} favours a letter` });

  let longest = 0;
  quizItems(quiz, book.explanations).forEach(({ q, opts, correct }, index) => {
    const where = `${id}, quiz question ${index + 1}`;
    const { right, wrong } = questions[index]!;
    const options = [right, ...wrong.filter((option) => option !== undefined)];
    problems.push(
      ...text(where, q, lengths.question),
      ...options.flatMap(([option, why]) => [
        ...text(where, option, lengths.option),
        ...text(where, why),
      ]),
      ...same(where, 'option', opts),
      ...same(
        where,
        'explanation',
        options.map(([, why]) => why),
      ),
    );
    if (opts.length !== book.options.quiz.count)
      problems.push({ where, what: `${opts.length} options, not ${book.options.quiz.count}` });
    if (!letters.slice(0, opts.length).includes(quiz.key[index] ?? '?'))
      problems.push({ where, what: `the key has no option ${quiz.key[index]}` });
    const others = opts.filter((_, position) => position !== correct);
    const limit = Math.max(...others.map((option) => option.length));
    if (right[0].length > limit) longest++;
    if (right[0].length > limit * 1.25)
      problems.push({ where, what: 'the right option gives itself away: it is far the longest' });
  });
  if (longest > questions.length * 0.4)
    problems.push({
      where: `${id}, quiz`,
      what: `the right option is the longest in ${longest} of ${questions.length} questions: two in five at most`,
    });
  return problems;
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

function reading(where: string, blocks: Reading, figures: readonly string[]): Problem[] {
  return blocks.flatMap((block): Problem[] => {
    if (typeof block === 'string') return text(where, block);
    switch (block.type) {
      case 'not-written':
        return [{ where, what: `not written yet: ${block.about}`, missing: true }];
      case 'figure':
        return [
          ...text(`${where}, alt text of ${block.file}`, block.alt),
          ...(figures.includes(block.file)
            ? []
            : [{ where, what: `figures/ has no ${block.file}` }]),
        ];
      case 'media':
        return [
          ...text(where, block.title),
          ...(/^(https?:\/\/|\/)/.test(block.src)
            ? []
            : [{ where, what: `not an address: "${block.src}"` }]),
        ];
      case 'heading':
        return text(where, block.text);
      case 'quote':
        return [...text(where, block.text), ...text(where, block.source)];
      case 'list':
      case 'steps':
        return block.items.flatMap((item) => text(where, item));
      case 'callout':
        return [block.title, ...block.text].flatMap((part) => text(where, part));
      case 'vocabulary':
        return Object.entries(block.words).flatMap((pair) =>
          pair.flatMap((part) => text(where, part)),
        );
      case 'accordion':
        return Object.entries(block.panels).flatMap(([title, parts]) =>
          [title, ...parts].flatMap((part) => text(where, part)),
        );
      case 'table':
        return [block.columns, ...block.rows].flatMap((row) => [
          ...row.flatMap((cell) => text(where, cell)),
          ...(row.length === block.columns.length ? [] : [{ where, what: 'a table row is short' }]),
        ]);
    }
  });
}

function text(where: string, value: string, [least, most] = [1, Infinity] as readonly number[]) {
  const problems: Problem[] = [];
  const say = (what: string) => problems.push({ where, what: `${what}: "${value}"` });
  if (!value.trim()) return [{ where, what: 'a text is empty', missing: true }];
  if (value.length > most!) say(`longer than ${most} characters (${value.length})`);
  if (value.length < least!) say(`shorter than ${least} characters (${value.length})`);
  if (/<\/?[a-z!]|&\w+;|&#/i.test(value)) say('markup in a text');
  if (value.split('*').length % 2 === 0) say('a star without its pair');
  if (value !== value.trim() || /\s{2}/.test(value)) say('spaces too many');
  return problems;
}

function same(where: string, what: string, values: readonly string[]): Problem[] {
  const written = values.map((value) => value.trim().toLowerCase()).filter(Boolean);
  const twice = written.filter((value, index) => written.indexOf(value) !== index);
  return twice.map((value) => ({ where, what: `the same ${what} twice: "${value}"` }));
}
