// Several things of which she looks at one after the other.
import type { Host } from './wake.ts';

/**
 * Of these buttons one is chosen at a time; what is printed as chosen counts. The activity is done when each
 * was. Gives the function that chooses.
 */
export function oneByOne(
  host: Host,
  buttons: readonly Element[],
  show: (chosen: number) => void,
): (chosen: number) => void {
  const seen = new Set(buttons.filter((button) => button.matches('[aria-pressed="true"]')));

  function choose(chosen: number) {
    for (const button of buttons)
      button.setAttribute('aria-pressed', String(button === buttons[chosen]));
    seen.add(buttons[chosen]!);
    host.progress({ done: seen.size === buttons.length, score: 0, total: 0 });
    show(chosen);
  }
  buttons.forEach((button, at) => button.addEventListener('click', () => choose(at)));
  return choose;
}
