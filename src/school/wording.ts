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

/** Alphabetical, with "2ª" before "10ª". */
export const compareTexts = new Intl.Collator('pt-BR', { sensitivity: 'base', numeric: true })
  .compare;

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

function written(form: Intl.DateTimeFormatOptions) {
  // Making a formatter costs far more than using one, and a list asks for hundreds of times.
  let formatter: Intl.DateTimeFormat | undefined;
  return (moment: Moment, empty = ''): string => {
    const date = new Date(moment ?? NaN);
    if (Number.isNaN(date.getTime())) return empty;
    return (formatter ??= new Intl.DateTimeFormat('pt-BR', form)).format(date);
  };
}

const day = { day: '2-digit', month: '2-digit', year: 'numeric' } as const;
const time = { hour: '2-digit', minute: '2-digit' } as const;

/** "05/03/2026". */
export const formatDate = written(day);
/** "14:07". */
export const formatTime = written(time);
/** "14:07:09". */
export const formatSeconds = written({ ...time, second: '2-digit' });
/** "05/03/2026, 14:07". */
export const formatDateTime = written({ ...day, ...time });
/** "05 de março". */
export const formatDayAndMonth = written({ day: '2-digit', month: 'long' });
/** "mar. de 2026". */
export const formatMonth = written({ month: 'short', year: 'numeric' });
