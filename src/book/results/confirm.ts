// Each question takes one answer, so a tap on an option only marks it; "Confirmar resposta" gives
// it to the quiz. Before the first answer of a quiz the student reads that it is done once.
import { showOver } from '../../frame/overlay.ts';
import { newElement } from '../../frame/parts.ts';
import './results.css';

const noticed = new Set<string>();

function clearChoice(card: Element): void {
  card.querySelector('.klv-quiz-confirm-wrap')?.remove();
  for (const option of card.querySelectorAll<HTMLElement>('.klv-quiz-pending-choice')) {
    option.classList.remove('klv-quiz-pending-choice');
    delete option.dataset.klvPendingChoice;
    option.removeAttribute('aria-pressed');
  }
}

/** Marks the option; `give` is called when she confirms it. `first`: her first answer in the quiz. */
export function holdChoice(
  card: Element,
  option: HTMLElement,
  { quiz, first }: { quiz: string; first: boolean },
  give: () => void,
): void {
  clearChoice(card);
  option.classList.add('klv-quiz-pending-choice');
  option.dataset.klvPendingChoice = '1';
  option.setAttribute('aria-pressed', 'true');

  const text = newElement('span', 'klv-quiz-confirm-text');
  text.setAttribute('role', 'status');
  text.textContent = 'Opcao selecionada. Toque em Confirmar resposta para validar.';
  const button = document.createElement('button');
  button.type = 'button';
  button.className = 'klv-quiz-confirm-btn';
  button.textContent = 'Confirmar resposta';
  button.addEventListener('click', () => {
    clearChoice(card);
    if (!first || noticed.has(quiz)) return give();
    noticed.add(quiz);
    // The notice gives the focus back to where it was, and the button is gone.
    option.focus({ preventScroll: true });
    showNotice(give);
  });
  const strip = newElement('div', 'klv-quiz-confirm-wrap');
  strip.append(text, button);
  const feedback = card.querySelector('.qmc-feedback');
  if (feedback) feedback.before(strip);
  else card.append(strip);
  strip.scrollIntoView({ block: 'nearest' });
}

function showNotice(begin: () => void): void {
  const dialog = newElement('dialog', 'klv-quiz-warn wood-window');
  dialog.setAttribute('aria-labelledby', 'klv-quiz-warn-title');

  const title = document.createElement('h2');
  title.id = 'klv-quiz-warn-title';
  title.textContent = 'QUIZ UNICO';
  const text = document.createElement('p');
  const strong = document.createElement('strong');
  strong.textContent = 'Salvar resultado';
  text.append(
    'Responda o quiz normalmente e, no final, clique em ',
    strong,
    ' para registrar o desempenho no seu perfil e no Zuvavor ar Izizi.',
  );
  const cancel = choice('klv-quiz-warn-no', 'Cancelar', 'button-plain');
  const start = choice('klv-quiz-warn-yes', 'Iniciar quiz', 'button');
  start.addEventListener('click', () => {
    dialog.close();
    begin();
  });
  cancel.addEventListener('click', () => dialog.close());
  dialog.addEventListener('click', ({ target }) => {
    if (target === dialog) dialog.close();
  });
  dialog.addEventListener('close', () => dialog.remove());

  const card = document.createElement('div');
  card.append(title, text, cancel, start);
  dialog.append(card);
  document.body.append(dialog);
  showOver(dialog);
  start.focus();
}

function choice(id: string, text: string, look: string): HTMLButtonElement {
  const button = document.createElement('button');
  button.type = 'button';
  button.id = id;
  button.className = look;
  button.textContent = text;
  return button;
}
