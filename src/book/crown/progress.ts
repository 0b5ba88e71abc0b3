// How far a topic is: reads the marks that quizzes, games and activities leave in the page.

export interface Progress {
  activities: number;
  completed: number;
  correct: number;
  total: number;
}

interface Question {
  answered: boolean;
  right: boolean;
}

const quizzes =
  '.quiz-section, .quiz-section-f, .bloco-quiz, .mini-quiz-container, [data-klv-quiz="true"], [data-klv-quiz-scope="true"]';
const wrongOptions =
  ':is(.qmc-opt, .mc-opt):is(.mc-wrong, .sel-wrong), .qmc-opt.wrong, .ativ-mc-opt.wrong, button.wrong';

const all = (scope: ParentNode, selector: string) => [
  ...scope.querySelectorAll<HTMLElement>(selector),
];
const marked = ({ dataset }: HTMLElement) => Boolean(dataset.answered || dataset.done);
const points = (value: string | undefined) => Math.max(0, Number(value) || 0);

/** Everything in a section that a reader can finish, added up. */
export function progressOf(section: HTMLElement): Progress {
  const outside = (item: HTMLElement) => !item.closest(quizzes);
  const found = [
    ...all(section, quizzes)
      .filter((quiz) => !quiz.parentElement!.closest(quizzes))
      .map((quiz) => fromQuestions(questionsOf(quiz))),
    ...all(section, '.vf-item').filter(outside).map(trueFalseItem),
    ...all(section, '.fill-card').filter(outside).map(fillCard),
    ...all(section, '.memory-board')
      .filter((board) => !board.closest('.lg-card'))
      .map(memoryBoard),
    ...all(section, '[data-klv-activity="true"]').map(activityCard),
  ];
  const sum = { activities: 0, completed: 0, correct: 0, total: 0 };
  for (const part of found) {
    for (const field of Object.keys(sum) as (keyof Progress)[]) sum[field] += part?.[field] ?? 0;
  }
  return sum;
}

function fromQuestions(questions: readonly Question[]): Progress | undefined {
  if (questions.length === 0) return undefined;
  return {
    activities: 1,
    completed: questions.every(({ answered }) => answered) ? 1 : 0,
    correct: questions.filter(({ answered, right }) => answered && right).length,
    total: questions.length,
  };
}

function questionsOf(quiz: HTMLElement): Question[] {
  if (quiz.matches('.mini-quiz-container'))
    return [{ answered: marked(quiz), right: !quiz.querySelector('.mq-btn.mq-wrong') }];
  const told = quiz.dataset.klvQuiz === 'true' ? answersTold(quiz.dataset.klvAnswers) : [];
  if (told.length > 0) return told;
  for (const selector of ['.mc-q, .qmc-card', '.mc-group', '.ativ-q[id]']) {
    const questions = all(quiz, selector);
    if (questions.length > 0) return questions.map(questionCard);
  }
  return [];
}

/** A quiz that tells its own answers: null is unanswered, else true or false. */
function answersTold(text = ''): Question[] {
  try {
    const answers: unknown = JSON.parse(text);
    return Array.isArray(answers)
      ? answers.map((answer) => ({ answered: answer !== null, right: Boolean(answer) }))
      : [];
  } catch {
    return [];
  }
}

function questionCard(card: HTMLElement): Question {
  const right = card.querySelector('.mc-opt:is(.mc-correct, .sel-correct)');
  const wrong = card.querySelector(wrongOptions);
  return card.matches('.mc-group')
    ? { answered: Boolean(right || wrong), right: Boolean(right && !wrong) }
    : { answered: marked(card) || card.matches('.answered'), right: !wrong };
}

/** A card that only reveals the answer is done once it is open, and has no points to win. */
function trueFalseItem(item: HTMLElement): Progress | undefined {
  const verdicts = all(item, '.vf-fb, .vf-result');
  const judged = verdicts.some((verdict) => verdict.matches('.ok, .no'));
  if (item.matches('.revealed') && !judged)
    return { activities: 1, completed: 1, correct: 0, total: 0 };
  const answered = marked(item) || judged || verdicts.some((verdict) => verdict.matches('.show'));
  const right =
    verdicts.some((verdict) => verdict.matches('.ok')) &&
    !verdicts.some((verdict) => verdict.matches('.no'));
  return fromQuestions([{ answered, right }]);
}

function fillCard(card: HTMLElement): Progress | undefined {
  const options = all(card, '.fill-opt');
  const has = (selector: string) => options.some((option) => option.matches(selector));
  return fromQuestions([
    { answered: marked(card) || has(':disabled'), right: has('.ok') && !has('.no') },
  ]);
}

function memoryBoard(board: HTMLElement): Progress | undefined {
  const cards = ([...board.children] as HTMLElement[]).map((card) => ({
    pair: card.dataset.id || card.dataset.pairId || card.dataset.pair,
    matched: card.matches('.matched'),
  }));
  const pairs = new Set(cards.map(({ pair }) => pair).filter(Boolean));
  const found = new Set(
    cards.filter(({ pair, matched }) => pair && matched).map(({ pair }) => pair),
  );
  if (pairs.size > 0) return score(found.size, pairs.size);
  const counter = /(\d+)\s*(?:\/|de)\s*(\d+)/i.exec(board.parentElement?.textContent ?? '');
  return counter ? score(Number(counter[1]), Number(counter[2])) : undefined;
}

const score = (correct: number, total: number): Progress | undefined =>
  total > 0 ? { activities: 1, completed: correct >= total ? 1 : 0, correct, total } : undefined;

const activityCard = ({ dataset }: HTMLElement): Progress => ({
  activities: 1,
  completed: dataset.klvActivityComplete === '1' ? 1 : 0,
  correct: points(dataset.klvActivityScore),
  total: points(dataset.klvActivityTotal),
});
