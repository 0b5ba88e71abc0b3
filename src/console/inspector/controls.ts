// The panel's controls for a text and for a size.
import { html, type TemplateResult } from 'lit-html';
import type { Selected } from './frames.ts';
import { restyle, restyleAll, rgbToHex, styleOf, textCss, textNumbers } from './restyle.ts';
import { redraw } from './selection.ts';

const using = (apply: (value: string) => void) => (event: Event) => {
  apply((event.currentTarget as HTMLInputElement).value);
  redraw();
};

const row = (label: string, control: TemplateResult) =>
  html`<label class="hud-row"><span>${label}</span>${control}</label>`;

interface Slider {
  id: string;
  range: [min: number, max: number, step: number];
  value: string;
  unit: string;
  apply(value: string): void;
}

const slider = (label: string, { id, range: [min, max, step], value, unit, apply }: Slider) =>
  row(
    label,
    html`<input
        type="range"
        min=${min}
        max=${max}
        step=${step}
        .value=${value}
        @input=${using(apply)}
      />
      <output id=${id}>${value}${unit}</output>`,
  );

/** The page may give an element less than it is asked to: the slider stays where it was put. */
const chosenSizes = new Map<string, number>();

/** The first place's picture is this much larger than the others. */
const winnersExtra = 3;
const square = (size: number) => ({ width: `${size}px`, height: `${size}px` });

export function resize(selected: Selected, size: number): void {
  const { key, sel, sizeMode } = selected.item;
  chosenSizes.set(key, size);
  if (sizeMode) return restyle(selected, { width: `${size}px`, height: 'auto' });
  restyle(selected, square(size));
  restyleAll(`${sel}.top1`, square(size + winnersExtra));
}

export function sizeControls(selected: Selected): TemplateResult {
  const { key, sel, sizeMode, sizeMin = 12, sizeMax = 80 } = selected.item;
  const size = chosenSizes.get(key) ?? Math.round(parseFloat(styleOf(selected).width) || 20);
  const apply = (value: string) => resize(selected, Number(value));
  const rule = (selector: string, side: number) =>
    `${selector.padEnd(17)}{ width:${side}px; height:${side}px; }`;
  const css = sizeMode
    ? `${sel} { width:${size}px; height:auto; }`
    : `${rule(sel, size)}\n${rule(`${sel}.top1`, size + winnersExtra)}`;
  return html`<div>
      <b>⬡ DIMENSIONAR</b>
      ${slider('Tamanho', { id: 'hud-sz-v', range: [sizeMin, sizeMax, 1], value: `${size}`, unit: 'px', apply })}
    </div>
    <div>
      CSS (copiar):
      <pre id="hud-sz-css">${css}</pre>
    </div>`;
}

const fonts = {
  'IM Fell English': "'IM Fell English', serif",
  Cinzel: "'Cinzel', serif",
  'Cinzel Decorative': "'Cinzel Decorative', serif",
  serif: 'serif',
  'sans-serif': 'sans-serif',
};
const alignments = { left: '⬅', center: '↔', right: '➡', justify: '☰' };
const wrappings = ['normal', 'pre-line', 'pre-wrap', 'nowrap'];

export function textControls(selected: Selected): TemplateResult {
  const style = styleOf(selected);
  const { size, lineHeight, spacing, padding } = textNumbers(style);
  const colour = rgbToHex(style.color);
  // The first family of the list that is on offer: every list ends in a general one.
  const font = style.fontFamily
    .split(',')
    .map((family) => family.replace(/["']/g, '').trim())
    .find((family) => family in fonts);
  const set =
    (property: string, unit = '') =>
    (value: string) =>
      restyle(selected, { [property]: value + unit });
  const length = (
    label: string,
    property: string,
    id: string,
    range: Slider['range'],
    value: string,
    unit = 'px',
  ) => slider(label, { id, range, value, unit, apply: set(property, unit) });
  const list = (label: string, property: string, options: string[][], current?: string) =>
    row(
      label,
      html`<select @change=${using(set(property))}>
        ${options.map(([name, value = name]) => html`<option value=${value} ?selected=${name === current}>${name}</option>`)}
      </select>`,
    );
  const alignment = ([side, sign]: [string, string]) =>
    html`<button
      id="hud-ta-${selected.item.key}-${side}"
      value=${side}
      title=${side}
      aria-pressed=${style.textAlign === side}
      @click=${using(set('text-align'))}
    >
      ${sign}
    </button>`;

  return html`<div>
      <b>✏ EDITAR TEXTO</b>
      ${length('Tamanho', 'font-size', 'hud-fs-v', [6, 72, 0.5], size.toFixed(1))}
      ${length('Entrelinha', 'line-height', 'hud-lh-v', [0.8, 3.5, 0.05], lineHeight.toFixed(2), '')}
      ${length('Espaç.letra', 'letter-spacing', 'hud-ls-v', [-2, 10, 0.1], spacing.toFixed(1))}
      ${row(
        'Cor do texto',
        html`<input type="color" .value=${colour} @input=${using(set('color'))} />
          <output id="hud-col-v">${colour}</output>`,
      )}
      ${list('Fonte', 'font-family', Object.entries(fonts), font)}
      <div class="hud-row">
        <span>Alinhamento</span>
        <span class="hud-buttons">${Object.entries(alignments).map(alignment)}</span>
      </div>
      ${list(
        'Quebra linha',
        'white-space',
        wrappings.map((name) => [name]),
        style.whiteSpace,
      )}
      ${length('Padding', 'padding', 'hud-pd-v', [0, 40, 1], `${padding}`)}
    </div>
    <div>
      CSS do texto (copiar):
      <pre id="hud-txt-css">${textCss(style)}</pre>
    </div>`;
}
