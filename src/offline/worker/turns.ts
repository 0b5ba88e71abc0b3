// Ways of taking turns.

const REMOTE_DOWNLOAD_CONCURRENCY = 6;

/** Six at a time, unless told otherwise. After a failure nothing new begins; it rejects when those under way have ended. */
export async function inPool<Item>(
  items: readonly Item[],
  work: (item: Item, index: number) => Promise<unknown>,
  atOnce = REMOTE_DOWNLOAD_CONCURRENCY,
): Promise<void> {
  const failures: unknown[] = [];
  let next = 0;
  const runner = async () => {
    while (failures.length === 0 && next < items.length) {
      const index = next++;
      await work(items[index]!, index).catch((failure) => failures.push(failure));
    }
  };
  await Promise.all(Array.from({ length: atOnce }, runner));
  if (failures.length > 0) throw failures[0];
}

/** A queue: each piece of work begins when the one before has ended, however it ended. */
export function newQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const result = last.then(work);
    last = result.catch(() => {});
    return result;
  };
}

/** A call that comes while the work runs joins it. */
export function joined<Given extends unknown[]>(work: (...given: Given) => Promise<void>) {
  let running: Promise<void> | undefined;
  return (...given: Given) => (running ??= work(...given).finally(() => (running = undefined)));
}
