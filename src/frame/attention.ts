// Whether somebody is busy with the page. What moves only for show costs a cheap phone a frame sixty
// times a second, so it comes to rest when she leaves the page alone.

/** After so many milliseconds without a touch, she is reading. */
export const reading = 3000;

/** `changed` hears false after so many milliseconds without a sign of her, and true at the next. */
export function watchAttention(patience: number, changed: (busy: boolean) => void): void {
  let timer: number | undefined;
  const rest = () => {
    timer = undefined;
    changed(false);
  };
  const notice = () => {
    if (timer === undefined) changed(true);
    clearTimeout(timer);
    timer = window.setTimeout(rest, patience);
  };
  for (const sign of ['scroll', 'pointerdown', 'pointermove', 'keydown', 'visibilitychange'])
    document.addEventListener(sign, notice, { capture: true, passive: true });
  notice();
}
