/*
 * Turns the answers on a card into one weighted sum and shows the reading that fits it. The shared
 * state is `given`, one number per input in the order of `inputs`, with `undefined` for a question
 * not answered yet. A press or a slider move goes through `set`, which stores the number, reports
 * progress and redraws the whole card; `result` then works everything out afresh, so no sum is
 * held between draws.
 */
import { html, nothing } from 'lit-html';
import { draw, fill, rich } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import type { Calculator, Input } from './record.ts';

/**
 * Minimum and maximum are the same, so the decimals are fixed: 1234.5 with one digit reads
 * "1.234,5", and with none it is rounded to a whole number.
 */
const written = (value: number, digits = 0) =>
  value.toLocaleString('pt-BR', { minimumFractionDigits: digits, maximumFractionDigits: digits });

wake<Calculator>('calculator', (card, { inputs, readings, values = {}, ...record }, host) => {
  // Without `most` the cap is `Infinity`, which leaves the sum as it is in `Math.min`.
  const { most = Infinity, more } = record;
  /** What she has chosen; a slider always says something. */
  const given = inputs.map(({ options, start = 0 }) => (options ? undefined : start));

  function set(at: number, value: number) {
    // For a group of options the value is the position of the option, so 0 is a real answer. That
    // is why open questions are told by `undefined` and not by a falsy value.
    given[at] = value;
    // Done means that no option group is still open. Sliders count as answered from the start, so
    // a card with sliders alone is done at the first move. There is no right answer here, hence no
    // score.
    host.progress({ done: !given.includes(undefined), score: 0, total: 0 });
    show();
  }

  function result() {
    // A partial sum would pick a misleading reading, so nothing shows until the last group is
    // answered. This check also makes the `given[at]!` below hold.
    if (given.includes(undefined)) return nothing;
    // Each answer counts `times` its number, and the cap applies to the total, not to single
    // answers. With 5 minutes at 9 and the second option (position 1) at 12, the sum is 45 + 12 =
    // 57.
    const sum = Math.min(
      most,
      inputs.reduce((all, { times }, at) => all + given[at]! * times, 0),
    );
    // Further numbers derive from the capped but unrounded sum. With `times` 1/10 and `up`, 57
    // becomes 5.7, then 6, and reads "6 baldes".
    const numbers = Object.entries(values).map(([name, { times, digits, up, of }]) => {
      const value = up ? Math.ceil(sum * times) : sum * times;
      // The singular is for exactly 1, tested before any rounding for display; 0 and 1.4 take the
      // plural. `trim` removes the space left over when there is no `of`.
      return [name, `${written(value, digits)} ${of?.[value === 1 ? 0 : 1] ?? ''}`.trim()];
    });
    // The names in `values` are spread last, so one called `result` would replace the sum in the
    // texts.
    const say = (text: string) =>
      rich(fill(text, { result: written(sum), ...Object.fromEntries(numbers) }));
    // The last reading whose `from` is reached wins, which is why they must stand in ascending
    // order. The sum is rounded as it is in the text, so 99.6 is shown as 100 and also gets the
    // reading from 100. Some reading must start at or below the lowest possible sum; otherwise
    // `pop` yields `undefined` and the destructuring throws.
    const { title, text, colour } = readings.filter(({ from }) => from <= Math.round(sum)).pop()!;
    return html`<div class="calculator-result" style=${colour ? `border-color:${colour}` : nothing}>
      <b>${say(title)}</b>
      <p>${say(text)}</p>
      ${more ? html`<p class="act-note">${say(more)}</p>` : nothing}
    </div>`;
  }

  // `at` ties the view to its place in `given`, so both lists must keep the same order. The slider
  // sets no minimum and thus begins at 0. Its `.value` comes after `max` and `step` because the
  // browser clamps a value to the limits in force: under the default maximum of 100, a start of
  // 150 would be cut down.
  const inputView = ({ label, options, to, step = 1, unit = '' }: Input, at: number) =>
    options
      ? html`<div class="calculator-group" role="group" aria-label=${label}>
          <p>${label}</p>
          <div class="act-row">
            ${options.map(
              (option, value) =>
                html`<button
                  type="button"
                  class="act-option"
                  aria-pressed=${given[at] === value}
                  @click=${() => set(at, value)}
                >
                  ${option}
                </button>`,
            )}
          </div>
        </div>`
      : html`<label class="calculator-slider">
          <span>${label}</span> <b>${given[at]!.toLocaleString('pt-BR')} ${unit}</b>
          <input
            type="range"
            max=${to!}
            step=${step}
            .value=${String(given[at])}
            @input=${(event: Event) => set(at, (event.target as HTMLInputElement).valueAsNumber)}
          />
        </label>`;

  // The status region is drawn even while it is empty, so that screen readers already know it when
  // the result arrives inside it.
  const show = () =>
    draw(
      card,
      html`${inputs.map(inputView)}
        <div role="status">${result()}</div>`,
    );

  // With sliders only, this first draw already shows a result, worked out from their starting
  // values.
  show();
});
