// Draws an answered question: its marks, and what is explained below.
import { explain } from './judge.ts';
import type { QuizOptions } from './options.ts';
import type { Answer, JudgedItem } from './records.ts';

export function drawAnswer(
  card: HTMLElement,
  item: JudgedItem,
  answer: Answer,
  options: QuizOptions,
  withAll = true,
): void {
  card.dataset.answered = '1';
  card.classList.add('answered');
  card.querySelectorAll<HTMLButtonElement>('.qmc-opt').forEach((option, position) => {
    option.disabled = true;
    const mark = markOf(position, item, answer);
    option.querySelector('.opt-icon')!.textContent = options.marks[mark];
    if (options.marks[mark]) option.classList.add(classes[mark]);
  });

  const { lead, text, all } = explain(item, answer, options.explain);
  const feedback = card.querySelector('.qmc-feedback')!;
  feedback.className = `qmc-feedback show ${answer.right ? 'fb-correct' : 'fb-wrong'}`;
  feedback.replaceChildren(strong(lead), ` ${text}`);
  if (!withAll || all.length === 0) return;
  const list = document.createElement('ul');
  const title = options.explain.all?.title;
  if (title) list.append(line(title));
  for (const option of all)
    list.append(line(option.lead, option.text, option.right ? 'fb-c' : 'fb-x'));
  feedback.append(list);
}

const classes = { right: 'correct', wrong: 'wrong', other: 'reveal' };

function markOf(position: number, item: JudgedItem, answer: Answer) {
  if (position === item.correct) return 'right';
  return position === answer.chosen && !answer.right ? 'wrong' : 'other';
}

function strong(text: string): HTMLElement {
  const element = document.createElement('strong');
  element.textContent = text;
  return element;
}

function line(lead: string, text = '', className = ''): HTMLElement {
  const entry = document.createElement('li');
  entry.className = className;
  entry.append(strong(lead), ` ${text}`);
  return entry;
}
