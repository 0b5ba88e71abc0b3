/** Opens or closes a dialog that only its own buttons end: Escape and the back gesture don't. */
export function setBlocking(dialog: HTMLDialogElement, open: boolean): void {
  dialog.classList.toggle('open', open);
  dialog.oncancel = (event) => event.preventDefault();
  // Browsers let a second Escape through.
  dialog.onclose = () => setBlocking(dialog, dialog.classList.contains('open'));
  if (!open) dialog.close();
  else if (!dialog.open) dialog.showModal();
}
