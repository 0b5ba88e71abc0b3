/** Opens one of the page's dialogs; other scripts see it by its class `show`. */
export function openDialog(id: string): void {
  const dialog = document.getElementById(id) as HTMLDialogElement | null;
  if (!dialog || dialog.open) return;
  dialog.classList.add('show');
  dialog.showModal();
}

for (const dialog of document.querySelectorAll<HTMLDialogElement>('dialog.modal')) {
  dialog.addEventListener('close', () => dialog.classList.remove('show'));
  dialog.addEventListener('click', ({ target }) => {
    if (target === dialog || (target as Element).closest('.modal-close')) dialog.close();
  });
}
