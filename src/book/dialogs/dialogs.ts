// The page's dialogs: how they open and close, and the buttons that fill and open one.
import { showOver } from '../../frame/overlay.ts';

/** Opens one of the page's dialogs; other scripts see it by its class `show`. */
export function openDialog(id: string): void {
  const dialog = document.getElementById(id) as HTMLDialogElement | null;
  if (!dialog || dialog.open) return;
  dialog.classList.add('show');
  showOver(dialog);
}

for (const dialog of document.querySelectorAll<HTMLDialogElement>('dialog.modal')) {
  dialog.addEventListener('close', () => dialog.classList.remove('show'));
  dialog.addEventListener('click', ({ target }) => {
    if (target === dialog || (target as Element).closest('.modal-close')) dialog.close();
  });
}

const write = (id: string, text: string | undefined) => {
  document.getElementById(id)!.textContent = text ?? '';
};

/** A few words in a window of their own. */
export function showNote(title: string, text: string): void {
  write('modalGenTitle', title);
  write('modalGenBody', text);
  openDialog('modalGen');
}

document.addEventListener('click', ({ target }) => {
  const button = (target as Element).closest<HTMLElement>('[data-skill], [data-hint]');
  if (!button) return;
  const { skill, skillTag, about, hint, title } = button.dataset;
  if (skill) {
    write('mCode', skill);
    write('mTag', skillTag);
    write('mDesc', about);
  } else write('explainDesc', hint);
  if (title) write('explainTitle', title);
  // What is more than a paragraph is printed behind its button.
  const more = button.nextElementSibling;
  document
    .getElementById(skill ? 'mMore' : 'explainMore')!
    .replaceChildren(
      ...(more instanceof HTMLTemplateElement ? [more.content.cloneNode(true)] : []),
    );
  openDialog(skill ? 'bnccMod' : 'explainMod');
});
