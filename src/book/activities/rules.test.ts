// The edges of the types' rules that playing the gallery doesn't reach.
import { expect, test } from 'vitest';
import { faceOf, markAt } from './clock/rules.ts';
import { fits } from './gaps/rules.ts';
import { tapEnd } from './match/rules.ts';
import { compose } from './sheet/compose.ts';
import { disorder } from './shuffle.ts';

// Typed words may differ in case and spaces, yet an accent counts, so 'entao' isn't 'então'. A
// word that wasn't typed has to match as written, and the capital P is enough to fail it.
test.each([
  [' Por  isso ', true, true],
  ['então', true, true],
  ['entao', true, false],
  ['Por isso', false, false],
])('"%s" in a gap, typed: %s', (word, typed, right) => {
  expect(fits({ text: '___', answer: 'por isso', also: ['então'] }, 0, word, { typed })).toBe(
    right,
  );
});

// The range runs from 1233.5 to 1235.5, so '1.235' has to be read as 1235 to fit, while the point
// in '1234.5' is a decimal one.
test.each([
  ['1.234,5', true],
  ['1234.5', true],
  ['R$ 1234,5', false],
  ['1.235', true],
  ['1236', false],
  ['', false],
])('"%s" for 1234,5, give or take 1: %s', (typed, right) => {
  expect(fits({ text: '___', answer: 1234.5, tolerance: 1 }, 0, typed, { typed: true })).toBe(
    right,
  );
});

test('where accents are free, a word fits without them, and with wrong ones', () => {
  const gap = { text: '___', answer: 'Repartição' };
  // A wrong accent does no harm here, but an extra word or another letter still does.
  const fitting = ['reparticao', 'repartiçáo', 'a reparticao', 'repartisao'].filter((word) =>
    fits(gap, 0, word, { typed: true, accents: false }),
  );
  expect(fitting).toEqual(['reparticao', 'repartiçáo']);
});

// The answer must stand as a word of its own: 'seringueiras' contains it and still doesn't count.
test.each([
  ['é a seringueira, claro', true],
  ['as seringueiras', false],
])('"%s" holds the word: %s', (typed, right) => {
  const gap = { text: '___', answer: 'Seringueira' };
  expect(fits(gap, 0, typed, { typed: true, within: true })).toBe(right);
});

// A mark speaks from its own second on: counting down, 31 is still before the mark at 30. It then
// holds until the next one, so counting up 29 still says 'dez'.
test.each([
  ['down', 31, ''],
  ['down', 30, 'trinta'],
  ['down', 10, 'dez'],
  ['up', 9, ''],
  ['up', 29, 'dez'],
  ['up', 75, 'trinta'],
] as const)('a clock that counts %s says at %i: "%s"', (way, seconds, said) => {
  const marks = [
    [30, 'trinta'],
    [10, 'dez'],
  ] as const;
  // The marks are handed over in the order in which the clock meets them.
  const inOrder = way === 'down' ? marks : ([marks[1], marks[0]] as const);
  expect(markAt(inOrder, seconds, way === 'down')).toBe(said);
  // Minutes don't turn into hours: 6005 seconds are 100 minutes and 5 seconds.
  expect(faceOf(6005)).toBe('100:05');
});

test('a pair is joined from either side; a second tap drops the pick, a neighbour takes it', () => {
  const [left, right] = [{ side: 0, pair: 1 } as const, { side: 1, pair: 2 } as const];
  expect(tapEnd(left, right)).toEqual({ link: [1, 2] });
  // The left side's pair comes first in the link, though the right end was tapped first.
  expect(tapEnd(right, left)).toEqual({ link: [1, 2] });
  expect(tapEnd(left, left)).toEqual({});
  expect(tapEnd(left, { side: 0, pair: 0 })).toEqual({ picked: { side: 0, pair: 0 } });
});

test('a puzzle never comes solved', () => {
  // A fixed number in place of chance makes the result the same at each run.
  expect(disorder([0, 1, 2], () => 0.99)).toEqual([1, 2, 0]);
});

test('a sheet leaves out what waits for a field, and never what she wrote', () => {
  // The line with `{tese}` has no value and goes, while the second loses only the part with the
  // page. `{livro}` is in her own text, so it stays as she typed it.
  const text = ['**{Tema}**', '{obra} (p. {pagina})', 'Tese: {tese}'];
  const lines = compose(text, { tema: 'os grilos', obra: 'o {livro}' });
  expect(lines).toEqual(['<strong>Os grilos</strong>', 'o {livro}']);
  // A value that ends in a full stop takes the place of the one after the field, but three dots
  // stay.
  const ends = ['{tema}.', '{obra}...'];
  expect(compose(ends, { tema: 'Acabou.', obra: 'o livro' })).toEqual(['Acabou.', 'o livro...']);
});
