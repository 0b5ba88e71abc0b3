// How the panel's controls change the page, and the style texts that they give back.
import type { Selected } from './frames.ts';

/** Selector → property → value. As rules they reach also the matches that are drawn later. */
const classStyles = new Map<string, Record<string, string>>();

export function restyleAll(selector: string, values: Record<string, string>): void {
  // Values add up per selector: a colour set now keeps the font size set earlier, and for the same
  // property the newer value wins.
  classStyles.set(selector, { ...classStyles.get(selector), ...values });
  const sheet =
    document.getElementById('hud-dynamic-styles') ??
    document.head.appendChild(
      Object.assign(document.createElement('style'), { id: 'hud-dynamic-styles' }),
    );
  // The sheet is written whole from the map each time, so text put into it by other means is lost
  // at the next change.
  sheet.textContent = Array.from(classStyles, ([matches, declared]) => {
    // Without !important an element's own inline value would win over the rule.
    const lines = Object.entries(declared).map(([name, value]) => `${name}:${value} !important`);
    return `${matches}{${lines.join(';')}}\n`;
  }).join('');
}

export function restyle({ item, element }: Selected, values: Record<string, string>): void {
  // setProperty needs hyphenated names such as font-size, the same form that the sheet's rules
  // need.
  for (const [name, value] of Object.entries(values)) element.style.setProperty(name, value);
  if (item.multiSel) restyleAll(item.sel, values);
}

/** The ranking is drawn anew now and then: any match tells the style of all. */
export const styleOf = ({ item, element }: Selected): CSSStyleDeclaration =>
  getComputedStyle(element.isConnected ? element : (document.querySelector(item.sel) ?? element));

export function textNumbers(style: CSSStyleDeclaration) {
  // An unreadable or zero size counts as 13, so the division below has a usable divisor: 24px over
  // 16px gives 1.5. A line height of "normal" parses to NaN and falls back to 1.5 as well.
  const size = parseFloat(style.fontSize) || 13;
  return {
    size,
    lineHeight: parseFloat(style.lineHeight) / size || 1.5,
    spacing: parseFloat(style.letterSpacing) || 0,
    padding: Math.round(parseFloat(style.paddingTop)) || 0,
  };
}

export function textCss(style: CSSStyleDeclaration): string {
  const { lineHeight, spacing } = textNumbers(style);
  return Object.entries({
    'font-size': style.fontSize,
    'line-height': style.lineHeight === 'normal' ? '1.5' : lineHeight.toFixed(2),
    'letter-spacing': `${spacing.toFixed(2)}px`,
    color: style.color,
    'font-family': style.fontFamily,
    'text-align': style.textAlign,
    'white-space': style.whiteSpace,
    padding: style.padding,
  })
    .map(([name, value]) => `${`${name}:`.padEnd(16)}${value};`)
    .join('\n');
}

export function rgbToHex(colour: string): string {
  // "rgb(255, 136, 0)" becomes #ff8800. Alpha is dropped, and a colour in another notation becomes
  // black.
  const parts = /^rgba?\((\d+),\s*(\d+),\s*(\d+)/.exec(colour)?.slice(1) ?? ['0', '0', '0'];
  return `#${parts.map((part) => Number(part).toString(16).padStart(2, '0')).join('')}`;
}
