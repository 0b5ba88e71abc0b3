// Reading what came from outside (a file, a push, the shell), where any field may be anything.

export type Unchecked = Record<string, unknown>;

export const isRecord = (value: unknown): value is Unchecked =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const asRecord = (value: unknown): Unchecked => (isRecord(value) ? value : {});

/** The first value that is set, as text. */
export const firstText = (...values: unknown[]): string => String(values.find(Boolean) ?? '');

/** The texts of a list, trimmed, without the empty ones; none for anything but a list. */
export const asTexts = (value: unknown): string[] =>
  Array.isArray(value) ? value.map((entry) => firstText(entry).trim()).filter(Boolean) : [];
