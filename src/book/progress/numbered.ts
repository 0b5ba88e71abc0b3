/** The reading dots of parts that are numbered through: `numbered('t', 30)` is t1: '01' … t30: '30'. */
export const numbered = (prefix: string, count: number, digits = 2): Record<string, string> =>
  Object.fromEntries(
    Array.from({ length: count }, (_, at) => [
      `${prefix}${at + 1}`,
      String(at + 1).padStart(digits, '0'),
    ]),
  );
