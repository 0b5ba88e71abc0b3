// The names and texts that a book's options give as patterns.

type Values = Readonly<Record<string, string | number>>;

export const fill = (pattern: string, values: Values): string =>
  pattern.replace(/\{(\w+)\}/g, (whole, name: string) => String(values[name] ?? whole));

export const ofQuiz = (quiz: string) => ({ quiz, number: /\d+/.exec(quiz)?.[0] ?? '' });

export const ofQuestion = (quiz: string, index: number, total: number) => ({
  ...ofQuiz(quiz),
  index,
  place: index + 1,
  place2: String(index + 1).padStart(2, '0'),
  total,
});

/** An entry for the device: under each of its names, the value that `fields` asks for, or `true`. */
export const entryOf = <Value extends string>(
  fields: Readonly<Record<string, Value | true>>,
  values: Record<Value, unknown>,
) =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, value === true || values[value]]),
  );
