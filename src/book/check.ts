// Reads a whole book and tells what is wrong with it and what is still missing.
// The rules' tests run it over every book, the build over every finished one.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { foldersOf, quizHolders, topicsOf, type Book, type Topic } from './book.ts';
import { activityId, type Activity } from './activities/activity.ts';
import type { Block } from './reading/blocks.ts';
import { lookProblems } from './look/contrast.ts';
import { keyProblems, quizProblems } from './quiz/check.ts';
import { readingProblems } from './reading/check.ts';
import { same, text, type Problem } from './texts.ts';
import { activitiesIn, within } from './walk.ts';

export function bookProblems(book: Book): Problem[] {
  const figures = drawingsOf(book);
  const topics = topicsOf(book);
  return [
    ...readingProblems('presentation', book.presentation, figures),
    ...book.sections.flatMap(({ id, reading = [], quiz }) => [
      ...readingProblems(`${id}, reading`, reading, figures),
      ...activitiesIn(reading).flatMap((activity) => activityProblems(id, activity, figures)),
      ...(quiz ? asFarAsItGoes(`${id}, quiz`, () => quizProblems(id, quiz, book, figures)) : []),
    ]),
    ...topics.flatMap((topic) => topicProblems(topic, book, figures)),
    ...keyProblems(book),
    ...same(
      'book',
      'id',
      topics.map(({ id }) => id),
    ),
    ...same('book', 'activity', activitiesIn(book).map(activityId)),
    ...same(
      'book',
      'question',
      // Two texts can well be asked about in the same words.
      quizHolders(book).flatMap(({ quiz }) =>
        quiz!.questions.filter(({ text }) => !text).map(({ q }) => q),
      ),
    ),
    ...same(
      'book',
      'section',
      book.sections.map(({ id }) => id),
    ),
    ...unusedFiles(book).map((file) => ({
      where: file,
      what: 'no file of the book imports it; a topic is named in a section of book.ts',
      missing: true,
    })),
    ...lookProblems(book.look).map((what) => ({ where: 'look', what })),
    ...(figures.includes('capa.svg')
      ? []
      : [{ where: 'look', what: 'figures/ has no capa.svg, the emblem', missing: true }]),
    ...phrasesNeeded(book)
      .filter((name) => !book.phrases[name]?.length)
      .map((name) => ({ where: 'phrases', what: `the mascot needs "${name}"`, missing: true })),
    ...Object.entries(book.phrases).flatMap(([name, phrases]) => [
      ...phrases.flatMap((phrase) => text(`phrases, ${name}`, phrase)),
      ...same(`phrases, ${name}`, 'phrase', phrases),
    ]),
    ...Object.entries(book.skills).flatMap(([code, { desc }]) => text(`skill ${code}`, desc)),
  ];
}

/** A topic that was written and forgotten in `book.ts`. */
export function unusedFiles({ address }: Book): string[] {
  const folder = `src/books/${address}/`;
  const files = readdirSync(folder).filter((name) => /^[^.]+\.ts$/.test(name));
  const code = files.map((name) => readFileSync(folder + name, 'utf8')).join('\n');
  return files.filter((name) => name !== 'book.ts' && !code.includes(`'./${name}'`));
}

/** Names of the drawings that a book can show. */
export const drawingsOf = (book: Book): string[] =>
  foldersOf(book)
    .map((folder) => `src/books/${folder}/figures`)
    .flatMap((folder) => (existsSync(folder) ? readdirSync(folder) : []));

/** The lists that Prof. Velmo draws from, as this book's options make him behave. */
function phrasesNeeded({ options: { mascot }, phrases }: Book): string[] {
  return [
    ...(mascot.welcome || !phrases.click ? ['welcome'] : []),
    ...(mascot.offer ? ['newContent', 'gossip', 'noGossip'] : []),
    ...(mascot.offer?.remarks ? ['remark'] : []),
    ...(mascot.reacts ? ['correct', 'wrong'] : []),
    ...(mascot.anger ? ['angry'] : []),
  ];
}

/** A problem in one line that begins with the file it stands in. */
export function describe({ address }: Book, { where, what }: Problem): string {
  const folder = `src/books/${address}/`;
  const mark = `id: '${where.split(',')[0]}'`;
  const file = readdirSync(folder).find(
    (name) =>
      name.endsWith('.ts') &&
      name !== 'book.ts' &&
      readFileSync(folder + name, 'utf8').includes(mark),
  );
  return `${folder}${file ?? 'book.ts'}: ${where}: ${what}`;
}

/** Stops the build at a finished book that isn't. */
export function refuseUnfinished(book: Book): void {
  const problems = bookProblems(book).map((problem) => describe(book, problem));
  if (problems.length > 0) throw new Error(problems.join('\n'));
}

/** A missing or misspelt field stops the rules themselves, and is said with its place too. */
function asFarAsItGoes(where: string, rules: () => Problem[]): Problem[] {
  try {
    return rules();
  } catch (error) {
    const what = `a field is missing or misspelt; npm run check names it (${(error as Error).message})`;
    return [{ where, what }];
  }
}

export const topicProblems = (topic: Topic, book: Book, figures: readonly string[]): Problem[] =>
  asFarAsItGoes(`${topic.id}, topic`, () => partProblems(topic, book, figures));

function partProblems(topic: Topic, book: Book, figures: readonly string[]): Problem[] {
  const { id, questions, curiosities = [], quiz } = topic;
  return [
    ...readingProblems(`${id}, reading`, topic.reading, figures),
    ...(topic.parts ?? []).flatMap(({ title, reading }) =>
      readingProblems(`${id}, ${title}`, reading, figures),
    ),
    ...activitiesIn(topic).flatMap((activity) => activityProblems(id, activity, figures)),
    ...questions.flatMap(({ ask, hint, guide = [] }, index) => [
      ...readingProblems(`${id}, guide ${index + 1}`, guide, figures),
      ...text(`${id}, open question ${index + 1}`, ask),
      ...text(`${id}, hint ${index + 1}`, hint),
    ]),
    ...same(
      id,
      'hint',
      questions.map(({ hint }) => hint),
    ),
    ...curiosities.flatMap((fact) => text(`${id}, curiosity`, fact)),
    ...(quiz ? asFarAsItGoes(`${id}, quiz`, () => quizProblems(id, quiz, book, figures)) : []),
  ];
}

/** Its type's own check, and the common one for every text and drawing in it. */
function activityProblems(id: string, activity: Activity, figures: readonly string[]): Problem[] {
  const where = `${id}, ${activity.type} ${activity.name}`;
  const blocks = (within(activity) as Block[]).filter((value) =>
    typeof value === 'string' ? value !== '' : value?.type === 'figure',
  );
  return [
    ...asFarAsItGoes(where, () => activity.problems().map((what) => ({ where, what }))),
    ...(/^[a-z0-9-]+$/i.test(activity.name)
      ? []
      : [{ where, what: 'a name has only a-z, digits and -' }]),
    ...readingProblems(where, blocks, figures),
  ];
}
