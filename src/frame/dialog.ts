// The library's own way to ask and to tell. Unlike the browser's boxes it stops no timer or socket.
import { showOver } from './overlay.ts';
import { newElement } from './parts.ts';
import './dialog.css';

export interface Question {
  yes?: string;
  no?: string;
  /** What is agreed to can't be undone: the keyboard starts on the refusal. */
  danger?: boolean;
}

function choice(label: string, className: string, onChosen: () => void): HTMLButtonElement {
  const button = newElement('button', className, label);
  button.type = 'button';
  button.addEventListener('click', onChosen);
  return button;
}

function show(text: string, { yes, no, danger }: Question): Promise<boolean> {
  const dialog = newElement('dialog', 'klv-dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', text);
  const agree = choice(yes ?? '', danger ? 'button danger' : 'button', () => dialog.close('yes'));
  const refuse = no ? choice(no, 'button-plain', () => dialog.close()) : null;
  const choices = document.createElement('div');
  choices.append(...(refuse ? [refuse, agree] : [agree]));
  dialog.append(Object.assign(document.createElement('p'), { textContent: text }), choices);

  document.body.append(dialog);
  showOver(dialog);
  ((danger && refuse) || agree).focus();
  return new Promise((resolve) =>
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue === 'yes');
    }),
  );
}

/** True when the reader agrees. */
export const ask = (text: string, question: Question = {}): Promise<boolean> =>
  show(text, { yes: 'Confirmar', no: 'Cancelar', ...question });

/** Resolves when the reader has put the message away. */
export async function tell(text: string): Promise<void> {
  await show(text, { yes: 'Entendi' });
}
