// The button under an answered question, and the dialog in which it explains every option.
import { openDialog } from '../dialogs/dialogs.ts';
import { letters } from './bank.ts';
import type { Answer, JudgedItem } from './judge.ts';
import type { ReasonsDialog } from './options.ts';

function open(
  card: HTMLElement,
  { correct, exps }: JudgedItem,
  { chosen }: Answer,
  { hers, short }: ReasonsDialog,
): void {
  const cut = (element: Element | null, limit: number) => {
    const text = element?.textContent?.trim() ?? '';
    return short && text.length > limit ? `${text.slice(0, limit)}…` : text;
  };
  const place = Number(card.dataset.qi) + 1;
  const question = cut(card.querySelector('.qmc-text'), 80);
  document.getElementById('quizExplainQ')!.textContent = `Q${place} — ${question}`;
  const options = card.querySelectorAll('.opt-text');
  document.querySelectorAll('.qe-opt-row').forEach((row, position) => {
    const option = options[position];
    const right = position === correct;
    const told = Boolean(option) && (!hers || right || position === chosen);
    row.toggleAttribute('hidden', !told);
    if (!option) return;
    row.classList.toggle('qe-correct', right);
    row.classList.toggle('qe-wrong', !right);
    row.querySelector('strong')!.textContent =
      `${right ? '✅' : '❌'} ${letters[position]}) ${cut(option, 60)}`;
    row.querySelector('small')!.textContent = exps[position] ?? '';
  });
  openDialog('quizExplainOverlay');
}

export function offerExplanation(
  card: HTMLElement,
  item: JudgedItem,
  answer: Answer,
  options: ReasonsDialog,
): void {
  const button = document.createElement('button');
  button.type = 'button';
  button.className = 'mc-learn-btn visible button-plain';
  button.textContent = options.button;
  button.addEventListener('click', () => open(card, item, answer, options));
  card.append(button);
}
