// What is wrong with a text of a book, wherever it stands.
import { plain } from './reading/inline.ts';

export interface Problem {
  where: string;
  what: string;
  /** Not written yet: allowed until the book is finished. */
  missing?: boolean;
}

export function text(where: string, value: string): Problem[] {
  const problems: Problem[] = [];
  const say = (what: string) => problems.push({ where, what: `${what}: "${value}"` });
  if (!value.trim()) return [{ where, what: 'a text is empty', missing: true }];
  if (/<\/?[a-z!]|&\w+;|&#/i.test(value)) say('markup in a text');
  if (value.split('*').length % 2 === 0) say('a star without its pair');
  if (/\[\[|\]\]/.test(plain(value))) say('a spoken word without its brackets');
  if (value !== value.trim() || /\s{2}/.test(value)) say('spaces too many');
  return problems;
}

/** Of a text that is printed as it stands: a star would be seen. */
export const bare = (where: string, value: string): Problem[] => [
  ...text(where, value),
  ...(value.includes('*') ? [{ where, what: `stars are not read here: "${value}"` }] : []),
];

export function same(where: string, what: string, values: readonly string[]): Problem[] {
  const written = values.map((value) => value.trim().toLowerCase()).filter(Boolean);
  const twice = written.filter((value, index) => written.indexOf(value) !== index);
  return twice.map((value) => ({ where, what: `the same ${what} twice: "${value}"` }));
}
