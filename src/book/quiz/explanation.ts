// The button under an answered question, and the dialog in which it explains every option.
import { openDialog } from '../dialogs/dialogs.ts';
import { letters } from './bank.ts';
import type { JudgedItem } from './judge.ts';

const cut = (element: Element | null, limit: number) => {
  const text = element?.textContent?.trim() ?? '';
  return text.length > limit ? `${text.slice(0, limit)}…` : text;
};

function open(card: HTMLElement, { correct, exps }: JudgedItem): void {
  const place = Number(card.dataset.qi) + 1;
  const question = cut(card.querySelector('.qmc-text'), 80);
  document.getElementById('quizExplainQ')!.textContent = `Q${place} — ${question}`;
  const options = card.querySelectorAll('.opt-text');
  document.querySelectorAll('.qe-opt-row').forEach((row, position) => {
    const option = options[position];
    const right = position === correct;
    row.toggleAttribute('hidden', !option);
    if (!option) return;
    row.classList.toggle('qe-correct', right);
    row.classList.toggle('qe-wrong', !right);
    row.querySelector('strong')!.textContent =
      `${right ? '✅' : '❌'} ${letters[position]}) ${cut(option, 60)}`;
    row.querySelector('small')!.textContent = exps[position] ?? '';
  });
  openDialog('quizExplainOverlay');
}

export function offerExplanation(card: HTMLElement, item: JudgedItem): void {
  const button = document.createElement('button');
  button.type = 'button';
  button.className = 'mc-learn-btn visible button-plain';
  button.textContent = '📖 Aprenda mais e se prepare para a prova';
  button.addEventListener('click', () => open(card, item));
  card.append(button);
}
