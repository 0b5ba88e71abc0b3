/**
 * For an action that many events ask for at once: it runs `soon` after the first of them, then no
 * oftener than every `apart` milliseconds, and always once after the last.
 */
export function throttled(action: () => void, soon: number, apart: number): () => void {
  let waiting = false;
  let lastRun = -Infinity;
  const run = () => {
    waiting = false;
    lastRun = performance.now();
    action();
  };
  return () => {
    if (!waiting) setTimeout(run, Math.max(soon, lastRun + apart - performance.now()));
    waiting = true;
  };
}
