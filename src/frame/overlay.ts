// Windows over the page, children of its body. The keyboard stays inside the one in front; Escape
// and a step back close it; the focus returns to where it was.
import { last } from '../platform/lists.ts';

interface OpenWindow {
  element: HTMLElement;
  opener: Element | null;
  close: () => void;
}

/** On the window, whenever another one is in front, or none any more. */
export const frontWindowEvent = 'klv-front-window-change';

let open: OpenWindow[] = [];

const firstControl = 'button:not([hidden]), a[href], input, select, [tabindex]';

/** Everything but the window in front rests; one marked `data-beside-tabs` spares the bar. */
function restOthers(): void {
  const front = frontWindow();
  const spared = front?.hasAttribute('data-beside-tabs') && 'klv-bottom-navigation';
  for (const part of document.body.children) {
    part.toggleAttribute('inert', front !== null && part !== front && part.id !== spared);
  }
  window.dispatchEvent(new Event(frontWindowEvent));
}

/** Moves the focus into a window that has just been shown. `close` hides it again. */
export function holdFocus(element: HTMLElement, close: () => void): void {
  if (!open.some((known) => known.element === element)) {
    open.push({ element, opener: document.activeElement, close });
    restOthers();
  }
  element.querySelector<HTMLElement>(firstControl)?.focus({ preventScroll: true });
}

/** Gives the focus back when the window has been hidden. */
export function releaseFocus(element: HTMLElement): void {
  const closed = open.find((known) => known.element === element);
  if (!closed) return;
  open = open.filter((known) => known !== closed);
  restOthers();
  if (closed.opener instanceof HTMLElement) closed.opener.focus({ preventScroll: true });
}

export const frontWindow = (): HTMLElement | null => last(open)?.element ?? null;

export const closeFrontWindow = (): void => last(open)?.close();

document.addEventListener('keydown', (event) => {
  if (event.key === 'Escape') closeFrontWindow();
});

/** Shows one of the windows that `Window.astro` prints; other scripts see it by its class. */
export function openWindow(id: string): void {
  const element = document.getElementById(id);
  if (!element) return;
  element.classList.add('open', 'show');
  element.toggleAttribute('data-opened', true);
  element.setAttribute('aria-hidden', 'false');
  holdFocus(element, () => closeWindow(id));
}

/** However a window is closed, it tells so with the event `klv-window-closed`. */
export function closeWindow(id: string): void {
  const element = document.getElementById(id);
  if (!element?.classList.contains('open')) return;
  element.classList.remove('open', 'show');
  element.setAttribute('aria-hidden', 'true');
  releaseFocus(element);
  element.dispatchEvent(new Event('klv-window-closed'));
}

export const isWindowOpen = (id: string): boolean =>
  document.getElementById(id)?.classList.contains('open') ?? false;
