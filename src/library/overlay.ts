// What every window over the page needs: the keyboard stays inside, and goes back where it was.

const openers = new Map<HTMLElement, Element | null>();

const firstControl = 'button:not([hidden]), a[href], input, select, [tabindex]';

/** Moves the focus into an overlay that has just been shown. */
export function holdFocus(overlay: HTMLElement): void {
  if (!openers.has(overlay)) {
    openers.set(overlay, document.activeElement);
    for (const other of overlay.parentElement?.children ?? []) {
      if (other !== overlay) other.toggleAttribute('inert', true);
    }
  }
  overlay.querySelector<HTMLElement>(firstControl)?.focus({ preventScroll: true });
}

/** Gives the focus back when the overlay has been hidden. */
export function releaseFocus(overlay: HTMLElement): void {
  const opener = openers.get(overlay);
  if (!openers.delete(overlay)) return;
  for (const other of overlay.parentElement?.children ?? []) {
    if (openers.size === 0) other.removeAttribute('inert');
  }
  if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
}
