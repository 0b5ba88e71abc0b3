// The forms in which books have fixed what their activities leave on a device.
import { beforeEach, expect, test, vi } from 'vitest';
import { keeperOf, type Keep } from './keep.ts';

/**
 * Vitest moves `vi.mock` above the imports, so the map it uses has to be hoisted as well.
 */
const memory = vi.hoisted(() => new Map<string, unknown>());
vi.mock('../memory.ts', () => ({
  loadBookData: (entry: string) => memory.get(entry) ?? null,
  // `set` returns the map, so this is `true`, as for a save that worked.
  saveBookData: (entry: string, value: unknown) => Boolean(memory.set(entry, value)),
  forgetBookData: (entry: string) => memory.delete(entry),
}));

beforeEach(() => memory.clear());

// Each row has a name, the way of keeping, the item, the answer and what must then be stored.
// `{place}` is one more than the item, so 0 becomes `b1`. With `values`, the answer is an index:
// option 1 of `[true, false]` is stored as `false` and read back as 1.
test.each<[string, boolean | Keep, string | number, unknown, object]>([
  ['under the activity’s name', true, 2, true, { jogo: { 2: true } }],
  ['an entry an answer', { entry: 'match-b2-{item}' }, 0, true, { 'match-b2-0': true }],
  ['named members', { entry: 'lacunas', item: 'b{place}' }, 0, 'lei', { lacunas: { b1: 'lei' } }],
  ['a field of a sheet', { entry: 'plano-c09' }, 'tema', 'rio', { 'plano-c09': { tema: 'rio' } }],
  [
    'fields of its own, and what stands for an option',
    {
      entry: 'tf-c01-{item}',
      fields: { userAns: 'chosen', isCorrect: 'right' },
      values: [true, false],
    },
    3,
    1,
    { 'tf-c01-3': { userAns: false, isCorrect: true } },
  ],
])('an answer is kept %s', (_, keep, item, chosen, stored) => {
  const keeper = keeperOf(keep, 'jogo');
  expect(keeper.read(item)).toBeNull();
  expect(keeper.write(item, chosen, true)).toBe(true);
  expect(Object.fromEntries(memory)).toEqual(stored);
  expect(keeper.read(item)).toEqual(chosen);
  // Writing `undefined` takes the answer back, and reading gives `null` as before the first write.
  keeper.write(item, undefined);
  expect(keeper.read(item)).toBeNull();
});

test('two activities can share an entry, and a strange value counts as none', () => {
  const [one, two] = ['a', 'b'].map((name) =>
    keeperOf({ entry: 'checklist', item: `${name}_{item}` }, name),
  );
  one!.write(0, true);
  // The second write must add to the shared entry, not replace it.
  two!.write(0, true);
  expect(memory.get('checklist')).toEqual({ a_0: true, b_0: true });
  // "talvez" is not among the `values`, so it stands for no option.
  memory.set('vf-0', { chosen: 'talvez' });
  const options = {
    entry: 'vf-{item}',
    fields: { chosen: 'chosen' },
    values: [true, false],
  } as const;
  expect(keeperOf(options, '').read(0)).toBeNull();
});
