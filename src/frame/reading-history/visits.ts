// A phone can kill a page without a word. Each open book therefore leaves a note on the device, and
// holds a lock for as long as its page lives: a note without its lock is a reading that was cut off.
import { newUuid } from '../../platform/ids.ts';
import { local } from '../../platform/store.ts';

export interface Visit {
  studentId: string;
  title: string;
  url: string;
  enteredAt: number;
  /** The last moment at which the book was surely open. */
  seenAt: number;
}

const prefix = 'klv-open-visit::';
const beat = 20_000;

/** Notes the visit until the returned function ends it. */
export function watchVisit(visit: Omit<Visit, 'seenAt'>): () => void {
  if (!navigator.locks) return () => {};
  const key = `${prefix}${newUuid()}`;
  let end = () => {};
  void navigator.locks.request(key, () => new Promise<void>((resolve) => (end = resolve)));

  const note = () => local.writeJson(key, { ...visit, seenAt: Date.now() });
  note();
  const timer = setInterval(() => document.hidden || note(), beat);
  document.addEventListener('visibilitychange', note);
  return () => {
    clearInterval(timer);
    document.removeEventListener('visibilitychange', note);
    local.remove(key);
    end();
  };
}

/** The student's readings that were cut off; each is given once. */
export async function takeLostVisits(studentId: string): Promise<Visit[]> {
  const notes = local.keys().filter((key) => key.startsWith(prefix));
  if (!notes.length || !navigator.locks) return [];
  const { held = [] } = await navigator.locks.query();
  const alive = new Set(held.map(({ name }) => name));
  return notes.flatMap((key) => {
    const visit = local.readJson<Visit>(key);
    if (alive.has(key) || visit?.studentId !== studentId) return [];
    local.remove(key);
    return [visit];
  });
}
