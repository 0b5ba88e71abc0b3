// What the popup of a spoken word says, and where it stands.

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
