// Reads a whole book and tells what is wrong with it and what is still missing.
// The rules' tests run it over every book, the build over every finished one.
import { quizHolders, smallQuizzes, topicsOf, type Book, type Topic } from './book.ts';
import { activityId, type Activity } from './activities/activity.ts';
import type { Keeps } from './activities/keep.ts';
import { lostFields } from './fields.ts';
import { describe, drawingsOf, fileProblems } from './files.ts';
import type { Block } from './reading/blocks.ts';
import { lookProblems } from './look/contrast.ts';
import { keyProblems, quizProblems } from './quiz/check.ts';
import { quizId } from './quiz/printed.ts';
import { readingProblems } from './reading/check.ts';
import { bare, same, text, type Problem } from './texts.ts';
import { activitiesIn, within } from './walk.ts';

export function bookProblems(book: Book): Problem[] {
  const lost = lostFields(book);
  // Lost fields are reported alone. The checks below read `reading`, `questions` and the like
  // directly and could break on a piece without them.
  if (lost.length > 0) return lost;
  const figures = drawingsOf(book);
  return [
    ...ownProblems(book),
    ...topicsOf(book).flatMap((topic) => topicProblems(topic, book, figures)),
  ];
}

/** What is wrong outside its topics. */
export function ownProblems(book: Book): Problem[] {
  const figures = drawingsOf(book);
  const topics = topicsOf(book);
  // Topics are left to `topicProblems`, but names and ids are compared here over the whole book,
  // since two topics that are each in order can still clash. `missing: true` marks what has yet to
  // be supplied, such as the emblem or a list of phrases, apart from what is wrong.
  return [
    ...readingProblems('presentation', book.presentation, figures),
    ...book.sections.flatMap(({ id, reading = [], activities, curiosities = [], quiz }) => [
      ...readingProblems(`${id}, reading`, reading, figures),
      ...activitiesIn([reading, activities]).flatMap((activity) =>
        activityProblems(id, activity, figures),
      ),
      ...smallQuizProblems(id, [reading, activities], book, figures),
      ...curiosities.flatMap((fact) => bare(`${id}, curiosity`, fact)),
      ...(quiz ? quizProblems(id, quiz, book, figures) : []),
    ]),
    ...keyProblems(book),
    ...same('book', 'quiz', quizHolders(book).map(quizId)),
    ...same(
      'book',
      'id',
      topics.map(({ id }) => id),
    ),
    ...same('book', 'activity', activitiesIn(book).map(activityId)),
    ...same(
      'book',
      'name of what is kept',
      (activitiesIn(book) as (Activity & Keeps)[])
        .filter(({ keep }) => keep === true)
        .map(({ name }) => name),
    ),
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
    ...lostPlaces(topics),
    ...fileProblems(book),
    ...lookProblems(book.look).map((what) => ({ where: 'look', what })),
    ...(book.sectionSymbols && !book.options.effects.sections
      ? [{ where: 'sectionSymbols', what: 'nobody sees them without the option effects.sections' }]
      : []),
    ...(figures.includes('capa.svg')
      ? []
      : [{ where: 'look', what: 'figures/ has no capa.svg, the emblem', missing: true }]),
    ...phrasesNeeded(book)
      .filter((name) => !phraseLists(book).some(([list, lines]) => list === name && lines.length))
      .map((name) => ({ where: 'phrases', what: `the mascot needs "${name}"`, missing: true })),
    ...phraseLists(book).flatMap(([name, lines]) => [
      ...lines.flatMap((phrase) => text(`phrases, ${name}`, phrase)),
      ...same(`phrases, ${name}`, 'phrase', lines),
    ]),
    ...Object.entries(book.skills).flatMap(([code, { desc }]) => text(`skill ${code}`, desc)),
  ];
}

/** Open questions that lead back to a place that isn't there. */
function lostPlaces(topics: readonly Topic[]): Problem[] {
  // Only the topics' readings and parts are searched, so a heading in a section's own reading is
  // no valid target.
  const blocks = within(topics.map(({ reading, parts }) => [reading, parts])) as (
    { id?: string } | undefined
  )[];
  // Topic `t1` adds `t1-text`, the place of its whole text. Blocks without an id leave undefined
  // entries, which match nothing because questions without `see` are dropped first. The places of
  // all topics are pooled, so a question may lead to another topic.
  const places = [...blocks.map((block) => block?.id), ...topics.map(({ id }) => `${id}-text`)];
  return topics.flatMap(({ id, questions }) =>
    questions
      .filter(({ see }) => see && !places.includes(see))
      .map(({ see }) => ({ where: `${id}, open question`, what: `no heading is called "${see}"` })),
  );
}

/** All lists of Prof. Velmo's lines, those of single sections too. */
const phraseLists = ({ phrases, phrasesIn = {} }: Book) =>
  [phrases, ...Object.values(phrasesIn)].flatMap((lists) => Object.entries(lists));

/** The lists that he draws from, as this book's options make him behave. */
function phrasesNeeded(book: Book): string[] {
  const { mascot } = book.options;
  // Asks whether a list exists, even an empty one, in the book or in a single section. The caller
  // in `ownProblems` also wants lines in it: with `offer` on, `newContent: []` makes that list
  // needed here and is then reported there as missing.
  const has = (name: string) => phraseLists(book).some(([list]) => list === name);
  // Some lists stand in for others. `welcome` can be left out when there is a `click` list or
  // `ofTopic` is on, unless the option `welcome` itself is set. With `offer`, a book that has
  // `remark` and no `newContent` needs neither `newContent` nor `noGossip`.
  return [
    ...(mascot.welcome || !(has('click') || mascot.ofTopic) ? ['welcome'] : []),
    ...(mascot.offer && (has('newContent') || !has('remark')) ? ['newContent', 'noGossip'] : []),
    ...(mascot.offer && has('newContent') && !mascot.ofTopic ? ['gossip'] : []),
    ...(mascot.offer?.remarks ? ['remark'] : []),
    ...(mascot.reacts ? ['correct', 'wrong'] : []),
    ...(mascot.anger ? ['angry'] : []),
  ];
}

/** Stops a page, with the files to mend. */
export function refuse(book: Book, problems: Problem[]): void {
  // An empty list lets the page pass. Otherwise all problems go into one error, a line for each,
  // so that they can be mended in one round; those marked `missing` stop it too.
  if (problems.length > 0)
    throw new Error(problems.map((problem) => describe(book, problem)).join('\n'));
}

/**
 * `figures` comes from the caller, so that the folder need not be read again for every topic.
 */
export function topicProblems(topic: Topic, book: Book, figures: readonly string[]): Problem[] {
  const { id, questions, curiosities = [], quiz } = topic;
  // Activities are found in the reading and the parts too, not just in `activities`. Hints are
  // compared within this topic only; the same hint may return in another. Questions are numbered
  // from 1 in the messages.
  return [
    ...readingProblems(`${id}, reading`, topic.reading, figures),
    ...(topic.parts ?? []).flatMap(({ title, reading }) =>
      readingProblems(`${id}, ${title}`, reading, figures),
    ),
    ...activitiesIn(topic).flatMap((activity) => activityProblems(id, activity, figures)),
    ...questions.flatMap(({ ask, hint, guide = [] }, index) => [
      ...readingProblems(`${id}, guide ${index + 1}`, guide, figures),
      ...bare(`${id}, open question ${index + 1}`, ask),
      ...bare(`${id}, hint ${index + 1}`, hint),
    ]),
    ...same(
      id,
      'hint',
      questions.map(({ hint }) => hint),
    ),
    ...curiosities.flatMap((fact) => bare(`${id}, curiosity`, fact)),
    ...smallQuizProblems(id, topic, book, figures),
    ...(quiz ? quizProblems(id, quiz, book, figures) : []),
  ];
}

/**
 * `quiz!` holds because `asQuiz` gives every small quiz its `quiz`. Its id is the activity's name,
 * so a problem in `t1` is placed at `t1, name`.
 */
const smallQuizProblems = (id: string, piece: unknown, book: Book, figures: readonly string[]) =>
  smallQuizzes(piece).flatMap((small) =>
    quizProblems(`${id}, ${small.id}`, small.quiz!, book, figures, true),
  );

/** Its type's own check, and the common one for every text and drawing in it. */
function activityProblems(id: string, activity: Activity, figures: readonly string[]): Problem[] {
  const where = `${id}, ${activity.type} ${activity.name}`;
  // Keeps the strings and figures out of everything nested in the activity, so that a new type
  // gets its texts checked without code of its own. Empty strings are dropped before the reading
  // check.
  const blocks = (within(activity) as Block[]).filter((value) =>
    typeof value === 'string' ? value !== '' : value?.type === 'figure',
  );
  // The name test ignores case: `Jogo-1` passes, while an empty name, a space or an accented
  // letter is reported.
  return [
    ...activity.problems().map((what) => ({ where, what })),
    ...(/^[a-z0-9-]+$/i.test(activity.name)
      ? []
      : [{ where, what: 'a name has only a-z, digits and -' }]),
    ...readingProblems(where, blocks, figures),
  ];
}
