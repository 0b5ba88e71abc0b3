// What is wrong with a text of a book, wherever it stands.

export interface Problem {
  where: string;
  what: string;
  /** Not written yet: allowed until the book is finished. */
  missing?: boolean;
}

/** Longest and shortest texts, in characters, that still fit a phone and say something. */
export const lengths = {
  hint: [150, 480],
  label: [3, 48],
  curiosity: [80, 240],
} as const;

export function text(
  where: string,
  value: string,
  [least, most] = [1, Infinity] as readonly number[],
) {
  const problems: Problem[] = [];
  const say = (what: string) => problems.push({ where, what: `${what}: "${value}"` });
  if (!value.trim()) return [{ where, what: 'a text is empty', missing: true }];
  if (value.length > most!) say(`longer than ${most} characters (${value.length})`);
  if (value.length < least!) say(`shorter than ${least} characters (${value.length})`);
  if (/<\/?[a-z!]|&\w+;|&#/i.test(value)) say('markup in a text');
  if (value.split('*').length % 2 === 0) say('a star without its pair');
  if (value !== value.trim() || /\s{2}/.test(value)) say('spaces too many');
  return problems;
}

export function same(where: string, what: string, values: readonly string[]): Problem[] {
  const written = values.map((value) => value.trim().toLowerCase()).filter(Boolean);
  const twice = written.filter((value, index) => written.indexOf(value) !== index);
  return twice.map((value) => ({ where, what: `the same ${what} twice: "${value}"` }));
}
