// Can a look be read? Against the very papers that the themes use.
import { readFileSync } from 'node:fs';
import type { Look } from './look.ts';

/**
 * Relative luminance as WCAG defines it, from 0 for black to 1 for white. The colour must be
 * written as #rrggbb, since each pair of digits is cut out by position.
 */
function luminance(colour: string): number {
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = parseInt(colour.slice(at, at + 2), 16) / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}

/**
 * The larger quotient is taken, so the order of the colours doesn't matter. White on black gives
 * 1.05 / 0.05 = 21.
 */
function contrast(one: string, other: string): number {
  const [a, b] = [luminance(one) + 0.05, luminance(other) + 0.05];
  return Math.max(a / b, b / a);
}

/**
 * What stands before the dark theme's rule counts as light, the rest as dark. A paper given as a
 * variable is looked up in the tokens; one that isn't there as six digits throws.
 */
function papers() {
  const tokens = readFileSync('src/design/tokens.css', 'utf8');
  const token = (name: string) => new RegExp(`${name}: (#\\w{6})`).exec(tokens)![1]!;
  const [light, dark] = readFileSync('src/book/themes/themes.css', 'utf8')
    .split("[data-theme='dark'] {")
    .map((themes) =>
      Array.from(
        themes.matchAll(/--(?:page|surface|surface-raised|on-accent): (?:var\((.+?)\)|(#\w{6}))/g),
        ([, name, colour]) => colour ?? token(name!),
      ),
    );
  return { light: light!, dark: dark!, gold: token('--gold-300') };
}

/**
 * The test is negated so that a colour that can't be parsed, whose contrast is NaN, is reported
 * too.
 */
export function lookProblems({ cloth, accent }: Look): string[] {
  const { light, dark, gold } = papers();
  return [
    [gold, cloth] as const,
    ...light.map((paper) => [accent.light, paper] as const),
    ...dark.map((paper) => [accent.dark, paper] as const),
  ]
    .filter(([ink, ground]) => !(contrast(ink, ground) >= 4.5))
    .map(
      ([ink, ground]) =>
        `${ink} on ${ground} has a contrast of ${contrast(ink, ground).toFixed(1)}, not 4.5`,
    );
}
