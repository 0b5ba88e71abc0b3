import { html, nothing } from 'lit-html';
import { live } from 'lit-html/directives/live.js';
import { action, draw, fill, verdict } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Field, Sheet } from './record.ts';

wake<Sheet>('sheet', (card, { fields, text, ...record }, host) => {
  const words = { make: 'Montar o texto', open: '⚠️ Preencha todos os campos.', ...record.words };
  const names = Object.keys(fields);
  const kept = host.kept.read() as Record<string, unknown> | null;
  const values = Object.fromEntries(names.map((name) => [name, String(kept?.[name] ?? '')]));
  const isFull = () => names.every((name) => values[name]!.trim());
  let asked = isFull();

  function write(name: string, { target }: Event) {
    values[name] = (target as HTMLInputElement).value;
    host.kept.write(values);
    if (asked) show();
  }

  function make() {
    asked = true;
    show();
  }

  function control(name: string, { example = '', options, lines = 1 }: Field) {
    const value = values[name]!;
    if (options)
      return html`<select class="act-field">
        <option value="">escolha…</option>
        ${options.map((option) => html`<option value=${option} ?selected=${option === value}>${option}</option>`)}
      </select>`;
    return lines > 1
      ? html`<textarea
          class="act-field"
          rows=${lines}
          placeholder=${example}
          .value=${live(value)}
        ></textarea>`
      : html`<input class="act-field" placeholder=${example} .value=${live(value)} />`;
  }

  function show() {
    const done = asked && isFull();
    host.progress({ done, score: 0, total: 0 });
    draw(
      card,
      html`${Object.entries(fields).map(
          ([name, field]) =>
            html`<label class="sheet-field" @input=${(event: Event) => write(name, event)}>
              <b>${field.label}</b> ${control(name, field)}
            </label>`,
        )}
        <div class="act-row">${action(words.make, make, true)}</div>
        ${verdict(asked && !done && { tone: 'warning', text: words.open })}
        ${done ? html`<div class="sheet-text">${text.map((line) => html`<p>${fill(line, values)}</p>`)}</div>` : nothing}`,
    );
  }

  show();
});
