import type { ScriptStep } from './record.ts';

/** The minutes of each step: half minutes, at least one each, that add up to the whole. */
export function minutesOf(whole: number, steps: readonly ScriptStep[]): number[] {
  const due = steps.map(({ share }) => share * whole * 2);
  const halves = due.map((part) => Math.max(1, Math.floor(part)));
  let left = whole * 2 - halves.reduce((sum, part) => sum + part, 0);
  for (; left !== 0; left -= Math.sign(left)) {
    // Whoever lacks most gets one more; whoever has most too much gives one away.
    const lacks = due.map((part, at) =>
      left < 0 && halves[at] === 1 ? Infinity : part - halves[at]!,
    );
    const at = lacks.indexOf(left > 0 ? Math.max(...lacks) : Math.min(...lacks));
    halves[at]! += Math.sign(left);
  }
  return halves.map((part) => part / 2);
}
