// What the popup of a spoken word says, and where it stands.
import { last } from '../../platform/lists.ts';

/** The first three sentences of a word's help. What stands before a dash repeats the word. */
export function helpLines(help: string): string[] {
  const dash = help.indexOf(' — ');
  return (dash < 0 ? help : help.slice(dash + 3))
    .replace(/\. (?=[\p{Lu}¿¡“])/gu, '.\n')
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .slice(0, 3);
}

interface Size {
  width: number;
  height: number;
}

const margin = 8;
const gap = 12;
/** The bottom bar stands there. */
const foot = 80;

/** Under the word where it fits, else over it; never off the screen. */
export function placePopup(
  word: { left: number; right: number; top: number; bottom: number },
  popup: Size,
  screen: Size,
) {
  const centred = (word.left + word.right - popup.width) / 2;
  const fitsBelow = word.bottom + gap + popup.height <= screen.height - foot;
  return {
    left: Math.max(margin, Math.min(centred, screen.width - popup.width - margin)),
    top: fitsBelow ? word.bottom + gap : Math.max(margin, word.top - gap - popup.height),
  };
}

export interface Entry {
  phonetics?: { audio?: string }[];
}

/** The recording of the first entry that has any; the American one goes before the others. */
export function recordingIn(entries: readonly Entry[]): string | undefined {
  for (const { phonetics = [] } of entries) {
    const found = phonetics.flatMap(({ audio }) => audio || []);
    const best = last(found.filter((address) => /-us/i.test(address))) ?? found[0];
    if (best) return best.startsWith('//') ? `https:${best}` : best;
  }
  return undefined;
}
