/*
 * Draws a sheet's fields and, once there is enough in them, the text composed from them. `values`
 * is the state behind it all: each input goes through `write`, which keeps the value and redraws.
 * With `live` the text follows the typing; otherwise `make` decides when it appears, or saves
 * where the sheet has no text.
 */
import { html, nothing } from 'lit-html';
import { live } from 'lit-html/directives/live.js';
import { unsafeHTML } from 'lit-html/directives/unsafe-html.js';
import { escaped } from '../../reading/inline.ts';
import { action, draw, verdict, type Verdict } from '../draw.ts';
import { wake } from '../wake.ts';
import { compose } from './compose.ts';
import { textOf, type Field, type Sheet } from './record.ts';

wake<Sheet>('sheet', (card, { fields, text, ...record }, host) => {
  const words = {
    make: text ? 'Montar o texto' : 'Salvar',
    open: '⚠️ Preencha todos os campos.',
    saved: '✅ Salvo neste aparelho.',
    ...record.words,
  };
  const names = Object.keys(fields);
  const values: Record<string, string> = {};
  // A kept value goes before `start`, even when it is an empty string, because `??` passes over
  // only null and undefined.
  for (const name of names)
    values[name] = String(host.kept.read(name) ?? fields[name]!.start ?? '');
  // Blanks alone don't fill a field. One that defines `empty`, even as '', never holds the sheet
  // back.
  const isFull = () =>
    names.every((name) => values[name]!.trim() || fields[name]!.empty !== undefined);
  /** What stood chosen from the start isn't hers. */
  const isBegun = (letters = 1) =>
    names.some(
      (name) => values[name]!.trim().length >= letters && values[name] !== fields[name]!.start,
    );

  // A sheet filled on an earlier visit counts as made at once, so its text stands there without
  // another press.
  let isMade = isFull() && isBegun();
  let said: Verdict | undefined;

  function write(name: string, value: string) {
    values[name] = value;
    host.kept.write(name, value);
    // The verdict spoke of the values before this change, so it goes before the redraw.
    said = undefined;
    show();
  }

  function make() {
    isMade = isFull();
    if (!isMade) said = { tone: 'warning', text: words.open };
    else if (!text) save();
    show();
  }

  /** "Salvo" is a promise. */
  function save() {
    // Each input was already kept by `write`; the first field is written once more for the result,
    // which tells whether the device still takes it.
    said = host.kept.write(names[0]!, values[names[0]!])
      ? { tone: 'right', text: words.saved }
      : { tone: 'wrong', text: 'O aparelho está cheio: não deu para salvar. Copie no caderno.' };
  }

  /** What she wrote stands in the text as she wrote it; only the book's own stars mean something. */
  function paragraphs() {
    const all: Record<string, string> = { date: new Date().toLocaleDateString('pt-BR') };
    for (const name of names) {
      const { options = [], empty } = fields[name]!;
      const chosen = options.find((option) => textOf(option) === values[name]);
      // An object option brings its other keys along: “Rios limpos” also sets `sinal` to 🐟. The
      // field's own name is set after it and wins.
      if (typeof chosen === 'object') Object.assign(all, chosen);
      const shown = values[name]!.trim() || empty;
      // A blank field without `empty` stays out of `all`, and `compose` then drops the lines that
      // name it.
      if (shown) all[name] = shown;
    }
    // `compose` expects markup and `unsafeHTML` inserts it as such, so every value must be escaped
    // first, or a typed `<b>` would become an element.
    for (const name of Object.keys(all)) all[name] = escaped(all[name]!);
    return compose(text!, all).map(
      (line) => html`<p class=${/\p{L}/u.test(line) ? '' : 'sign'}>${unsafeHTML(line)}</p>`,
    );
  }

  function control(name: string, { example = '', options, start, lines = 1 }: Field) {
    const value = values[name]!;
    const input = ({ target }: Event) => write(name, (target as HTMLInputElement).value);
    if (options)
      return html`<select class="act-field" @input=${input}>
        ${start ? nothing : html`<option value="">escolha…</option>`}
        ${options
          .map(textOf)
          .map((one) => html`<option value=${one} ?selected=${one === value}>${one}</option>`)}
      </select>`;
    // `live` compares with what the element holds now, so the redraw after a keystroke doesn't
    // assign the same text again.
    return lines > 1
      ? html`<textarea
          class="act-field"
          rows=${lines}
          placeholder=${example}
          .value=${live(value)}
          @input=${input}
        ></textarea>`
      : html`<input
          class="act-field"
          placeholder=${example}
          .value=${live(value)}
          @input=${input}
        />`;
  }

  const field = ([name, one]: [string, Field]) =>
    html`<label class="sheet-field"><b>${one.label}</b> ${control(name, one)}</label>`;

  function show() {
    const done = record.live ? isFull() && isBegun() : isMade && isFull();
    // `true` becomes 1, so one letter brings up the live text; a `live` of 3 waits for three in a
    // single field. It can show before `done`, with the unfilled paragraphs left out.
    const showsText = text && (record.live ? isBegun(Number(record.live)) : done);
    host.progress({ done, score: 0, total: 0 });
    draw(
      card,
      html`${Object.entries(fields).map(field)}
      ${record.live ? nothing : html`<div class="act-row">${action(words.make, make, true)}</div>`}
      ${verdict(said)}
      ${showsText ? html`<div class="sheet-text ${record.look ?? ''}">${paragraphs()}</div>` : nothing}`,
    );
  }

  show();
});
