import { fill } from '../../quiz/patterns.ts';
import { inline } from '../../reading/inline.ts';

const capital = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1);

/** Where her own words end with a full stop, the line needs none after them. */
const withoutSecondStop = (line: string, values: Readonly<Record<string, string>>) =>
  line.replace(/(\{(\w+)\})\./g, (both: string, gap: string, name: string) =>
    /[.!?…]$/.test(values[name]!) ? gap : both,
  );

/**
 * A sheet's lines as markup, with `values` that are markup already. A line waits for the values that it
 * names; a remark in brackets goes without it. `{Name}` is the value with a capital letter.
 */
export function compose(text: readonly string[], values: Readonly<Record<string, string>>) {
  const all = { ...values };
  for (const name of Object.keys(values)) all[capital(name)] = capital(values[name]!);
  const waits = (piece: string) =>
    Array.from(piece.matchAll(/\{(\w+)\}/g)).some(([, name]) => !(name! in all));
  return text
    .map((line) => line.replace(/ \([^()]*\)/g, (remark) => (waits(remark) ? '' : remark)))
    .filter((line) => !waits(line))
    .map((line) => fill(inline(withoutSecondStop(line, all)), all));
}
