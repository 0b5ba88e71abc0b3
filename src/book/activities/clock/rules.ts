const two = (value: number) => String(value).padStart(2, '0');

/** "02:05", and three digits of minutes when it takes that long. */
export const faceOf = (seconds: number): string =>
  `${two(Math.floor(seconds / 60))}:${two(seconds % 60)}`;

/** The last mark that the clock has passed. */
export const markAt = (
  marks: readonly (readonly [seconds: number, text: string])[],
  seconds: number,
  down: boolean,
): string => marks.filter(([at]) => (down ? at >= seconds : at <= seconds)).pop()?.[1] ?? '';
