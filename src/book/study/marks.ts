// Which topics the reader has finished studying, kept on this device.
import { kept, loadBookData, saveBookData } from '../memory.ts';
import type { StudyOptions } from './options.ts';
import { pageData } from '../page-data.ts';

/** Where a book keeps them in its own way. */
export const own = pageData<StudyOptions | null>('study-data');
const key = (target: string) => `klv-study-complete:${location.pathname}#${target}`;

/** Topics called t1, t2, … are also ticked in the book's older reading progress. */
const isNumbered = (target: string) => /^t\d+$/i.test(target);

function readRecord(entry: string): Record<string, boolean> {
  const progress = loadBookData(entry);
  return progress && typeof progress === 'object' ? (progress as Record<string, boolean>) : {};
}

/** The entry of a topic, or the one that holds all of them and the topic's number in it. */
const ownPlace = ({ entry }: StudyOptions, target: string) => ({
  entry: entry.replace('{topic}', target.replace(/^topic-/, '')),
  number: entry.includes('{topic}') ? undefined : /\d+$/.exec(target)?.[0],
});

export function isStudied(target: string): boolean {
  if (!own)
    return (
      kept.read(key(target)) === 1 ||
      (isNumbered(target) && readRecord('read-progress')[target] === true)
    );
  const { entry, number } = ownPlace(own, target);
  return number ? readRecord(entry)[number] === true : loadBookData(entry) === true;
}

export function markStudied(target: string, studied: boolean): void {
  if (own) {
    const { entry, number } = ownPlace(own, target);
    saveBookData(entry, number ? { ...readRecord(entry), [number]: true } : true);
    return;
  }
  if (studied) kept.write(key(target), 1);
  else kept.remove(key(target));
  if (isNumbered(target))
    saveBookData('read-progress', { ...readRecord('read-progress'), [target]: studied });
}
