// Draws what a quiz knows: an answered question, the score, the banner. Nothing reads it back.
import { newElement } from '../../frame/parts.ts';
import { announce } from '../events.ts';
import { explain, scoreOf, type Answer, type JudgedItem, type Verdicts } from './judge.ts';
import type { QuizOptions } from './options.ts';

/**
 * Keyed by what `markOf` returns.
 */
const classes = { right: 'correct', accepted: 'accepted', wrong: 'wrong', other: 'reveal' };

/** Gives the box with the explanation. */
export function drawAnswer(
  card: HTMLElement,
  item: JudgedItem,
  answer: Answer,
  options: QuizOptions,
  withAll = true,
): HTMLElement {
  card.dataset.answered = '1';
  card.classList.add('answered');
  // The buttons' order in the card must be that of the item's positions, because the index alone
  // links them.
  card.querySelectorAll<HTMLButtonElement>('.qmc-opt').forEach((option, position) => {
    option.disabled = true;
    const mark = markOf(position, item, answer);
    // Leaves only this option, already disabled but without icon or class, so a miss doesn't
    // reveal the answer.
    if (mark === 'right' && !answer.right && options.showRight === false) return;
    const { marks } = options;
    // An accepted option shares the right one's icon and differs only by its class.
    option.querySelector('.opt-icon')!.textContent = marks[mark === 'accepted' ? 'right' : mark];
    if (mark !== 'other' || marks.other) option.classList.add(classes[mark]);
  });

  const rightOption = card.querySelectorAll('.opt-text')[item.correct]?.textContent;
  const { lead, text, rightText, all } = explain(item, answer, options.explain, rightOption);
  const feedback = card.querySelector<HTMLElement>('.qmc-feedback')!;
  const shown = lead || text ? 'show' : '';
  // Accepted is asked first, as such an answer is also `right`. Without an accepted option the
  // comparison is with undefined and never holds.
  const verdict = answer.chosen === item.accepted ? 'accepted' : answer.right ? 'correct' : 'wrong';
  // Replaces the whole class list, so `show` is there only when there is something to read.
  feedback.className = `qmc-feedback ${shown} fb-${verdict}`;
  feedback.replaceChildren(strong(lead), ` ${text}`);
  if (rightText) {
    const reason = newElement('p', 'fb-c');
    reason.append(strong('Correta:'), ` ${rightText}`);
    feedback.append(reason);
  }
  const others = options.explain.all;
  if (others && 'button' in others) {
    const button = newElement('button', 'mc-learn-btn visible button-plain', others.button);
    button.type = 'button';
    // The listener fills its dialog from this card and item, so both must be the ones that the
    // answer was judged by.
    button.addEventListener('click', () =>
      announce('book:reasons', { card, item, answer, dialog: others }),
    );
    // The button goes on the card, not into the returned box, and comes even when `withAll` is
    // false; that flag holds back only the list.
    card.append(button);
  } else if (others && withAll) {
    const list = newElement('ul', 'fb-opts-detail');
    if (others.title) list.append(line(others.title));
    for (const option of all)
      list.append(line(option.lead, option.text, option.right ? 'fb-c' : 'fb-x'));
    feedback.append(list);
  }
  return feedback;
}

/**
 * The order decides: the right option keeps its mark even when chosen, and 'wrong' can fall only
 * on a chosen option that is neither right nor accepted.
 */
function markOf(position: number, item: JudgedItem, answer: Answer) {
  if (position === item.correct) return 'right';
  if (position === item.accepted) return 'accepted';
  return position === answer.chosen && !answer.right ? 'wrong' : 'other';
}

function strong(text: string): HTMLElement {
  const element = document.createElement('strong');
  element.textContent = text;
  return element;
}

function line(lead: string, text = '', className = ''): HTMLElement {
  const entry = newElement('li', className);
  entry.append(strong(lead), ` ${text}`);
  return entry;
}

/**
 * The bar follows the answered questions, not the right ones: 3 answered of 5 fill 60%. The bar
 * must exist, while a missing place for a number is passed over.
 */
export function drawScore(quiz: HTMLElement, verdicts: Verdicts): void {
  const { correct, answered, total } = scoreOf(verdicts);
  write(quiz, '.score-num', String(correct));
  write(quiz, '.answered-num', String(answered));
  quiz.querySelector<HTMLElement>('.quiz-fill')!.style.width = `${(answered / total) * 100}%`;
}

export function drawNavigator(quiz: HTMLElement, verdicts: Verdicts): void {
  quiz.querySelectorAll('.quiz-nav-dot').forEach((dot, index) => {
    // An open question, or a dot beyond the verdicts, stays as it is. Classes are only added here,
    // so a verdict that changes would leave the old one behind.
    const verdict = verdicts[index] ?? null;
    if (verdict === null) return;
    dot.classList.add(verdict ? 'answered-right' : 'answered-wrong');
    dot.setAttribute('aria-label', `Questão ${index + 1}: ${verdict ? 'certa' : 'errada'}`);
  });
}

/**
 * Gives null where the page has no banner; the texts are then skipped wherever their places are
 * missing too.
 */
export function drawBanner(
  quiz: HTMLElement,
  banner: Record<'emoji' | 'text' | 'sub' | 'detail', string>,
): HTMLElement | null {
  for (const part of ['emoji', 'text', 'sub', 'detail'] as const)
    write(quiz, `.qrb-${part}`, banner[part]);
  const element = quiz.querySelector<HTMLElement>('.quiz-result-banner');
  element?.classList.add('show');
  return element;
}

function write(quiz: HTMLElement, selector: string, text: string): void {
  const part = quiz.querySelector(selector);
  if (part) part.textContent = text;
}
