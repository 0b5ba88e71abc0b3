// How names, grades and dates are written and compared, the same on every page.

export const wordsOf = (name: unknown): string[] =>
  String(name ?? '')
    .split(/\s+/)
    .filter(Boolean);

export const firstLetter = (word: string): string => [...word][0] ?? '';

/** Of the first and the last word; "?" without a name. */
export function initials(name: unknown): string {
  const [first, ...rest] = wordsOf(name);
  return first ? (firstLetter(first) + firstLetter(rest.pop() ?? '')).toUpperCase() : '?';
}

/** Without accents and capitals. */
export const foldText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Without doubled blanks either: two spellings of one name fold to one text. */
export const foldName = (name: unknown): string => foldText(wordsOf(name).join(' '));

let collator: Intl.Collator | undefined;

/** Alphabetical, with "2ª" before "10ª". The rules are loaded when first asked for: that takes long. */
export function compareTexts(one: string, other: string): number {
  collator ??= new Intl.Collator('pt-BR', { sensitivity: 'base', numeric: true });
  return collator.compare(one, other);
}

/** The choices that a column offers: no blank one, none twice, in order. */
export function distinctSorted(values: unknown[]): string[] {
  const seen = new Map<string, string>();
  for (const value of values) {
    const text = String(value ?? '');
    if (text.trim() && !seen.has(text.trim())) seen.set(text.trim(), text);
  }
  return [...seen.values()].sort(compareTexts);
}

/** "7,5". */
export function formatGrade(grade: unknown, empty = '0,0'): string {
  const value = String(grade ?? '').trim() === '' ? NaN : Number(grade);
  return Number.isFinite(value) ? value.toFixed(1).replace('.', ',') : empty;
}

type Moment = string | number | Date | null | undefined;

/** Written by hand: to load a language's forms from the browser takes a cheap phone a tenth of a second. */
const written =
  (form: (date: Date) => string) =>
  (moment: Moment, empty = ''): string => {
    const date = new Date(moment ?? NaN);
    return Number.isNaN(date.getTime()) ? empty : form(date);
  };

const twoDigits = (...parts: number[]) => parts.map((part) => String(part).padStart(2, '0'));
const months =
  'janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro';
const monthOf = (date: Date) => months.split(' ')[date.getMonth()]!;

const day = (date: Date) =>
  [...twoDigits(date.getDate(), date.getMonth() + 1), date.getFullYear()].join('/');
const time = (date: Date) => twoDigits(date.getHours(), date.getMinutes()).join(':');

/** "05/03/2026". */
export const formatDate = written(day);
/** "14:07". */
export const formatTime = written(time);
/** "14:07:09". */
export const formatSeconds = written((date) =>
  [time(date), ...twoDigits(date.getSeconds())].join(':'),
);
/** "05/03/2026, 14:07". */
export const formatDateTime = written((date) => `${day(date)}, ${time(date)}`);
/** "05 de março". */
export const formatDayAndMonth = written(
  (date) => `${twoDigits(date.getDate())} de ${monthOf(date)}`,
);
/** "mar. de 2026". */
export const formatMonth = written(
  (date) => `${monthOf(date).slice(0, 3)}. de ${date.getFullYear()}`,
);
