// Which topics the reader has finished studying, kept on this device.
import { kept, loadBookData, saveBookData } from '../memory.ts';

const key = (target: string) => `klv-study-complete:${location.pathname}#${target}`;

/** Topics called t1, t2, … are also ticked in the book's older reading progress. */
const isNumbered = (target: string) => /^t\d+$/i.test(target);

function readProgress(): Record<string, boolean> {
  const progress = loadBookData('read-progress');
  return progress && typeof progress === 'object' ? (progress as Record<string, boolean>) : {};
}

export const isStudied = (target: string): boolean =>
  kept.read(key(target)) === 1 || (isNumbered(target) && readProgress()[target] === true);

export function markStudied(target: string, studied: boolean): void {
  if (studied) kept.write(key(target), 1);
  else kept.remove(key(target));
  if (isNumbered(target)) saveBookData('read-progress', { ...readProgress(), [target]: studied });
}
