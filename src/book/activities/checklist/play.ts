import { html } from 'lit-html';
import { bar, draw, fill, rich } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Checklist } from './record.ts';

wake<Checklist>('checklist', (card, { items, keep, words = {} }, host) => {
  const { count = '{ticked} / {total} itens revisados', done = count } = words;
  const ticks: Record<number, unknown> = { ...(keep ? (host.kept.read() as object) : {}) };

  function tick(at: number, on: boolean) {
    ticks[at] = on;
    if (keep) host.kept.write(ticks);
    if (on) host.answer(true);
    show();
  }

  function show() {
    const total = items.length;
    const ticked = items.filter((_, at) => ticks[at] === true).length;
    host.progress({ done: ticked === total, score: ticked, total });
    draw(
      card,
      html`<div>
          ${items.map(
            (text, at) =>
              html`<label class="checklist-item">
                <input
                  type="checkbox"
                  .checked=${ticks[at] === true}
                  @change=${(event: Event) => tick(at, (event.target as HTMLInputElement).checked)}
                />
                <span>${rich(text)}</span>
              </label>`,
          )}
        </div>
        ${bar(ticked / total)}
        <p class="act-note" role="status">
          ${fill(ticked === total ? done : count, { ticked, total })}
        </p>`,
    );
  }

  show();
});
