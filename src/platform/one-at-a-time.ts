import { answerWithin } from './pause.ts';

/** Longest wait for an answer, in milliseconds; on a bad network one may never come. */
export const patience = 20_000;

/** However often the work is asked for while it runs, it runs just once more afterwards. */
export function oneAtATime(work: () => PromiseLike<unknown>): () => Promise<void> {
  let last = Promise.resolve();
  let waiting = false;
  return () => {
    if (waiting) return last;
    waiting = true;
    return (last = last.then(async () => {
      waiting = false;
      await answerWithin(patience, work()).catch(() => {});
    }));
  };
}
