/*
 * Draws a slider with its number, the reading for the stretch it stands in, and amounts worked out
 * from it. The number lives in the slider alone: each move reads it there, draws the board anew
 * and reports the activity as done.
 */
import { html, nothing } from 'lit-html';
import { last } from '../../../platform/lists.ts';
import { bar, draw, rich } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Gauge, Output } from './record.ts';

/**
 * A unit that begins with two letters gets a space, as in "4 horas por dia"; "%" and "h" follow
 * the number directly, as in "17%".
 */
const written = (value: number, unit = '') =>
  value.toLocaleString('pt-BR') + (/^\p{L}{2}/u.test(unit) ? ` ${unit}` : unit);

wake<Gauge>('gauge', (card, { ends, readings = [], outputs = [], ...record }, host) => {
  const { range: [low, high] = [0, 100], start = low, unit } = record;

  function move({ target }: Event) {
    show((target as HTMLInputElement).valueAsNumber);
    host.progress({ done: true, score: 0, total: 0 });
  }

  function outputView({ label, times, unit: of, full }: Output, value: number) {
    // At 4, times 365 gives 1460, and times 100 / 24 gives 17, which fills 0.17 of a bar with
    // `full` 100.
    const result = Math.round(value * times);
    return html`<div class="gauge-output">
      <dt>${rich(label)}</dt>
      <dd>${of ? written(result, of) : result}</dd>
      ${full ? bar(Math.min(1, result / full)) : nothing}
    </div>`;
  }

  const show = (value: number) =>
    draw(
      card,
      html`${unit === undefined ? nothing : html`<b class="gauge-value">${written(value, unit)}</b>`}
        <input
          type="range"
          class="gauge-slider"
          min=${low}
          max=${high}
          .value=${String(value)}
          aria-label="De ${ends[0]} a ${ends[1]}"
          @input=${move}
        />
        <div class="act-row apart act-note"><span>${ends[0]}</span><span>${ends[1]}</span></div>
        ${outputs.length ? html`<dl class="gauge-outputs">${outputs.map((one) => outputView(one, value))}</dl>` : nothing}
        ${
          readings.length
            ? html`<p class="gauge-reading" role="status">
                ${rich(last(readings.filter(({ from }) => from <= value))!.text)}
              </p>`
            : nothing
        }`,
    );

  // Draws without reporting, so the activity isn't done before she moves the handle.
  show(start);
});
