export const pause = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** On a bad network an answer may never come: gives nothing when it takes longer than this. */
export const answerWithin = <Answer>(
  milliseconds: number,
  answer: PromiseLike<Answer>,
): Promise<Answer | undefined> =>
  Promise.race([
    answer,
    new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds, undefined)),
  ]);

/** Does the work once the calls have stopped for this long. */
export function debounced(milliseconds: number, work: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return () => {
    clearTimeout(timer);
    timer = setTimeout(work, milliseconds);
  };
}

/** Does the work when the page has nothing better to do. */
export const whenIdle = (work: () => void) =>
  'requestIdleCallback' in window ? requestIdleCallback(work) : setTimeout(work, 50);
