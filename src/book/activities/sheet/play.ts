import { html, nothing } from 'lit-html';
import { live } from 'lit-html/directives/live.js';
import { unsafeHTML } from 'lit-html/directives/unsafe-html.js';
import { escaped, inline } from '../../reading/inline.ts';
import { action, draw, fill, verdict, type Verdict } from '../draw.ts';
import { wake } from '../wake.ts';
import { textOf, type Field, type Sheet } from './record.ts';

type Values = Record<string, string | string[]>;

const written = (value: string | string[] = '') =>
  (typeof value === 'string' ? value : value.join(', ')).trim();

wake<Sheet>('sheet', (card, { fields, text, ...record }, host) => {
  const words = {
    make: text && !record.diary ? 'Montar o texto' : 'Salvar',
    open: '⚠️ Preencha todos os campos.',
    saved: '✅ Salvo neste aparelho.',
    ...record.words,
  };
  const names = Object.keys(fields);
  const values: Values = {};
  for (const name of names) {
    const kept = host.kept.read(name);
    values[name] = Array.isArray(kept)
      ? kept.map(String)
      : String(kept ?? fields[name]!.start ?? '');
  }
  const isFull = () =>
    names.every((name) => written(values[name]) || fields[name]!.empty !== undefined);
  /** What stood chosen from the start isn't hers. */
  const isEmpty = () =>
    names.every((name) => !written(values[name]) || values[name] === fields[name]!.start);

  let diary = (record.diary ? (host.kept.read('diary') as Values[] | null) : null) ?? [];
  let isMade = record.diary ? diary.length > 0 : isFull() && !isEmpty();
  let said: Verdict | undefined;

  function write(name: string, value: string | string[]) {
    values[name] = value;
    host.kept.write(name, value);
    said = undefined;
    show();
  }

  function make() {
    isMade = isFull();
    if (!isMade) said = { tone: 'warning', text: words.open };
    else if (record.diary) {
      const date = new Date().toLocaleDateString('pt-BR');
      diary = [{ date, ...values }, ...diary].slice(0, record.diary);
      save('diary', diary);
    } else if (!text) save(names[0]!, values[names[0]!]);
    show();
  }

  /** "Salvo" is a promise. */
  function save(item: string, value: unknown) {
    said = host.kept.write(item, value)
      ? { tone: 'right', text: words.saved }
      : { tone: 'wrong', text: 'O aparelho está cheio: não deu para salvar. Copie no caderno.' };
  }

  /** What she wrote stands in the text as she wrote it; only the book's own stars mean something. */
  function paragraphs(entry: Values) {
    const all: Record<string, string> = { date: new Date().toLocaleDateString('pt-BR') };
    for (const [name, value] of Object.entries(entry)) {
      const field = fields[name];
      const chosen = field?.options?.find((option) => textOf(option) === value);
      if (typeof chosen === 'object') Object.assign(all, chosen);
      const shown = written(value) || field?.empty;
      if (shown !== undefined) all[name] = shown;
    }
    for (const name of Object.keys(all)) all[name] = escaped(all[name]!);
    return text!
      .map((line) => fill(inline(line), all))
      .filter((line) => !/\{\w+\}/.test(line))
      .map((line) => html`<p class=${/\p{L}/u.test(line) ? '' : 'sign'}>${unsafeHTML(line)}</p>`);
  }

  const page = (entry: Values) =>
    html`<div class="sheet-text ${record.look ?? ''}">${paragraphs(entry)}</div>`;

  function control(name: string, { example = '', options, start, ticks, lines = 1 }: Field) {
    const value = values[name]!;
    const input = ({ target }: Event) => write(name, (target as HTMLInputElement).value);
    if (ticks)
      return ticks.map((tick) => {
        const ticked = ticks.filter((one) => value.includes(one));
        const toggle = () =>
          write(
            name,
            ticks.filter((one) => ticked.includes(one) !== (one === tick)),
          );
        return html`<label class="sheet-tick">
          <input type="checkbox" .checked=${ticked.includes(tick)} @change=${toggle} />
          <span>${tick}</span>
        </label>`;
      });
    if (options)
      return html`<select class="act-field" @input=${input}>
        ${start ? nothing : html`<option value="">escolha…</option>`}
        ${options
          .map(textOf)
          .map((one) => html`<option value=${one} ?selected=${one === value}>${one}</option>`)}
      </select>`;
    return lines > 1
      ? html`<textarea
          class="act-field"
          rows=${lines}
          placeholder=${example}
          .value=${live(value as string)}
          @input=${input}
        ></textarea>`
      : html`<input
          class="act-field"
          placeholder=${example}
          .value=${live(value as string)}
          @input=${input}
        />`;
  }

  function field([name, one]: [string, Field]) {
    const inner = html`<b>${one.label}</b> ${control(name, one)}`;
    return one.ticks
      ? html`<div class="sheet-field" role="group" aria-label=${one.label}>${inner}</div>`
      : html`<label class="sheet-field">${inner}</label>`;
  }

  function show() {
    const done = record.live ? isFull() && !isEmpty() : isMade && isFull();
    const showsText = text && (record.live ? !isEmpty() : done && !record.diary);
    host.progress({ done, score: 0, total: 0 });
    draw(
      card,
      html`${Object.entries(fields).map(field)}
      ${record.live ? nothing : html`<div class="act-row">${action(words.make, make, true)}</div>`}
      ${verdict(said)} ${showsText ? page(values) : nothing} ${diary.map(page)}`,
    );
  }

  show();
});
