// What a finished quiz shows of its saving: always one button or one word of success, never both.
import { newElement } from '../../frame/parts.ts';
import type { QuizDoneRecord } from '../../results/record.ts';
import { fill } from '../quiz/patterns.ts';
import type { SaveOptions } from './options.ts';

export type Shown = Pick<QuizDoneRecord, 'correct' | 'total' | 'date'>;

/**
 * A tabindex of -1 lets offer and saved move the focus to a block, so that its words are read out,
 * without making it a stop for the Tab key.
 */
function block(className: string, text = ''): HTMLElement {
  const element = newElement('div', className, text);
  element.tabIndex = -1;
  return element;
}

/** With `save` it stands in the quiz's banner and speaks the book's words, else below the quiz. */
export function savingOffer(quiz: HTMLElement, save: SaveOptions | undefined, press: () => void) {
  const words = save?.button ?? 'Salvar resultado';
  const panel = block(save ? 'quiz-save-bar' : 'klv-send-wrap');
  const error = block('klv-send-error');
  const button = document.createElement('button');
  button.type = 'button';
  button.className = save ? 'button' : 'klv-send-btn button';
  if (save) button.id = `${quiz.id}_savebtn`;
  button.addEventListener('click', press);
  // Looked up at each draw and not once, so a banner that comes after the first draw is still
  // found; without one the panel goes to the end of the quiz.
  const home = () => (save && quiz.querySelector('.quiz-result-banner')) || quiz;

  return {
    offer({ correct, total }: Shown, problem = '') {
      const line = `Resultado pronto: ${correct}/${total}. Clique em Salvar resultado para registrar no perfil e no Zuvavor ar Izizi.`;
      // Undoes what saving() set: after a failure the same button has to serve for another try.
      button.disabled = false;
      button.textContent = words;
      error.hidden = !problem;
      error.textContent = problem && `Falha ao salvar: ${problem}`;
      const hint = save?.hint ? [newElement('p', 'qrb-save-hint', save.hint)] : [];
      // The children are replaced, never added to, so drawing the offer again doesn't pile up
      // buttons or hints.
      panel.replaceChildren(
        ...(save ? [] : [block('klv-send-text', line)]),
        button,
        ...hint,
        error,
      );
      home().append(panel);
      // Only now, because an element that is hidden or outside the document can't take the focus.
      if (problem) error.focus();
    },
    saving() {
      button.disabled = true;
      button.textContent = 'Salvando...';
      error.hidden = true;
    },
    /** `now`: she has just pressed the button. */
    saved({ correct, total, date }: Shown, now: boolean) {
      // On a later visit savedBefore goes first and saved stands in for it; just after the press
      // only saved counts. If neither is there, the left side is undefined and the general
      // sentence is used.
      const said = ((!now && save?.savedBefore) || save?.saved) ?? 'Resultado salvo com sucesso.';
      const at = new Date(date ?? Date.now());
      // The values for the pattern's placeholders: 7 right of 9 give a percent of 78.
      const facts = {
        correct,
        total,
        percent: Math.round((correct / total) * 100),
        date: at.toLocaleDateString('pt-BR'),
        time: at.toLocaleTimeString('pt-BR', { timeStyle: 'short' }),
      };
      const inPanel = now && !save;
      const message = inPanel
        ? block('klv-send-done', 'Resultado salvo no perfil e contabilizado no Zuvavor ar Izizi.')
        : block('klv-done-notice', fill(said, facts));
      // A panel made for the place below the quiz takes the bar's look here, since it no longer
      // holds an offer.
      if (!inPanel) panel.className = 'quiz-save-bar';
      panel.replaceChildren(message);
      home().append(panel);
      // Only after her own press: a result drawn while the page loads must not pull the focus away
      // from where she is.
      if (now) message.focus({ preventScroll: true });
    },
    withdraw: () => panel.remove(),
  };
}
