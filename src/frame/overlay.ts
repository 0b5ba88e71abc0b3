// The one way to open a window. A window is a <dialog>: old phones too keep finger and keyboard inside
// the one in front. Escape and a step back close it, and the focus returns to where it was.
import { last } from '../platform/lists.ts';

interface OpenWindow {
  element: HTMLElement;
  opener: Element | null;
  close: () => void;
}

/** On the window, whenever another one is in front, or none any more. */
export const frontWindowEvent = 'klv-front-window-change';

let open: OpenWindow[] = [];
const blocking = new Set<HTMLElement>();

const isDialog = (element: Element): element is HTMLDialogElement =>
  element instanceof HTMLDialogElement;

/** A dialog may also be closed by its own means, and tells so only later. */
const windows = () => (open = open.filter(({ element }) => !isDialog(element) || element.open));

export const frontWindow = (): HTMLElement | null => last(windows())?.element ?? null;

export const closeFrontWindow = (): void => last(windows())?.close();

/** Where a passing word is seen: outside an open dialog it would lie behind it. */
export const foreground = (): HTMLElement =>
  last(windows().filter(({ element }) => isDialog(element)))?.element ?? document.body;

function follow(): void {
  restBesidePanel();
  window.dispatchEvent(new Event(frontWindowEvent));
}

/** The menu and the guild's room are panels. One marked `data-beside-tabs` leaves the bar usable. */
function restBesidePanel(): void {
  const panel = last(windows().filter(({ element }) => !isDialog(element)))?.element;
  const spared = panel?.hasAttribute('data-beside-tabs') && 'klv-bottom-navigation';
  for (const part of document.body.children) {
    const rests = panel && part !== panel && part.id !== spared && !isDialog(part);
    part.toggleAttribute('inert', Boolean(rests));
  }
}

/** Shows a dialog over the page, or makes a panel the front. `close` puts it away by `putAway`. */
export function showOver(element: HTMLElement, close = () => putAway(element)): void {
  if (windows().some((one) => one.element === element)) return;
  open.push({ element, opener: document.activeElement, close });
  if (isDialog(element)) showDialog(element, close);
  else element.querySelector<HTMLElement>('button, a[href]')?.focus({ preventScroll: true });
  follow();
}

function showDialog(dialog: HTMLDialogElement, close: () => void): void {
  dialog.showModal();
  dialog.oncancel = (event) => {
    // The choice of a file inside it is cancelled by the same event.
    if (event.target !== dialog) return;
    event.preventDefault();
    close();
  };
  // Browsers let a second Escape through.
  dialog.onclose = () => {
    if (dialog.open) return;
    close();
    follow();
  };
  if (blocking.has(dialog)) return;
  for (const { element } of open) {
    if (!isDialog(element) || !blocking.has(element)) continue;
    element.close();
    element.showModal();
  }
  open.sort((a, b) => Number(blocking.has(a.element)) - Number(blocking.has(b.element)));
}

/** Hides a dialog. A panel has been hidden by its owner, and gives the focus back. */
export function putAway(element: HTMLElement): void {
  const closed = open.find((one) => one.element === element);
  if (!closed) return;
  open = open.filter((one) => one !== closed);
  follow();
  if (isDialog(element)) return element.close();
  // A swipe opens the menu from nowhere: nothing keeps the focus's ring.
  if (closed.opener === document.body) (document.activeElement as HTMLElement | null)?.blur();
  if (closed.opener instanceof HTMLElement) closed.opener.focus({ preventScroll: true });
}

/** A dialog that only its own buttons end stays over all others: Escape and a step back don't close it. */
export function setBlocking(dialog: HTMLDialogElement, shown: boolean): void {
  dialog.classList.toggle('open', shown);
  if (!shown) {
    blocking.delete(dialog);
    return putAway(dialog);
  }
  blocking.add(dialog);
  showOver(dialog, () => blocking.has(dialog) && setBlocking(dialog, true));
}

document.addEventListener('keydown', (event) => {
  const front = frontWindow();
  if (event.key !== 'Escape' || !front) return;
  if (!isDialog(front)) closeFrontWindow();
  // Else a second Escape would close it, whatever its `cancel` says.
  else if (blocking.has(front)) event.preventDefault();
});

/** Shows one of the windows that `Window.astro` prints; other scripts see it by its class. */
export function openWindow(id: string): void {
  const element = document.getElementById(id);
  if (!element) return;
  element.classList.add('open', 'show');
  element.toggleAttribute('data-opened', true);
  element.setAttribute('aria-hidden', 'false');
  showOver(element, () => closeWindow(id));
}

/** However a window is closed, it tells so with the event `klv-window-closed`. */
export function closeWindow(id: string): void {
  const element = document.getElementById(id);
  if (!element?.classList.contains('open')) return;
  element.classList.remove('open', 'show');
  element.setAttribute('aria-hidden', 'true');
  putAway(element);
  element.dispatchEvent(new Event('klv-window-closed'));
}

export const isWindowOpen = (id: string): boolean =>
  document.getElementById(id)?.classList.contains('open') ?? false;
