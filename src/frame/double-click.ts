/**
 * Many people double-click whatever they want to open. The second click then falls on what the first
 * one has put there, a book of the new shelf or the space beside a window: it must do nothing.
 */
export function ignoreDoubleClicks(): void {
  let clicked: EventTarget | null = null;
  const onClick = (event: MouseEvent) => {
    if (event.detail < 2) clicked = event.target;
    if (event.target === clicked) return;
    event.preventDefault();
    event.stopPropagation();
  };
  document.addEventListener('click', onClick, { capture: true });
}
