/*
 * Counts up, or down from `from`, by real time and not by counting ticks. `before` holds the time
 * of finished runs and `since` the start of the present one, with 0 for a clock that stands still.
 * `run` starts a chain in which `tick` draws and asks for the next `tick`, until `stop` or `end`.
 */
import { html, nothing } from 'lit-html';
import { action, bar, draw, fill, rich } from '../draw.ts';
import { wake } from '../wake.ts';
import type { Clock } from './record.ts';
import { faceOf, markAt } from './rules.ts';

wake<Clock>('clock', (card, { choices = [], marks = [], stops = [], ...record }, host) => {
  const words = {
    start: '▶️ Iniciar',
    stop: '⏸️ Parar',
    over: '⏰ Acabou o tempo!',
    ...record.words,
  };
  let choice = 0;
  /** Real milliseconds of the runs that she stopped, and when the present one began. */
  let before = 0;
  let since = 0;

  // The choice's own time goes before the record's; with neither, the clock counts up.
  const from = () => choices[choice]?.from ?? record.from;
  // With 2500 ms before and 1800 in this run, 4300 ms give 4 whole seconds; a countdown from 60
  // then shows 56.
  const passed = () => Math.floor((before + (since && Date.now() - since)) / 1000);
  const shown = () => (from() === undefined ? passed() : Math.max(0, from()! - passed()));
  const isOver = () => from() !== undefined && shown() === 0;

  function run() {
    if (record.fresh) before = 0;
    since = Date.now();
    tick();
  }

  // At 4300 ms the next call comes after 1000 - 300 + 10 = 710 ms, at 5010.
  function tick() {
    if (isOver()) return end();
    show();
    // Always just after the clock's next second: a busy phone skips none for good.
    host.after(1000 - ((before + Date.now() - since) % 1000) + 10, tick);
  }

  function stop() {
    // The run is added before `since` is cleared, or its time would be lost.
    before += Date.now() - since;
    since = 0;
    host.restart();
    host.names.choice = choices[choice]?.label ?? '';
    // Counting up, any stop finishes the activity; a countdown stopped with time left is not done.
    if (from() === undefined || isOver()) host.progress({ done: true, score: 0, total: 0 });
    show();
  }

  function end() {
    stop();
    host.answer(true);
  }

  function reset() {
    before = since = 0;
    host.restart();
    show();
  }

  function line(): string {
    if (isOver()) return words.over;
    const said = markAt(marks, shown(), from() !== undefined);
    if (since || !before) return said;
    // The first entry that fits wins, so `stops` must begin with the longest time.
    return stops.find(([least]) => passed() >= least)?.[1] ?? said;
  }

  function pick(at: number) {
    choice = at;
    reset();
  }

  function show() {
    const text = choices[choice]?.text;
    const seconds = shown();
    draw(
      card,
      html`${
          choices.length
            ? html`<div class="act-row">
                ${choices.map(
                  ({ label }, at) =>
                    html`<button
                      type="button"
                      class="act-option"
                      aria-pressed=${at === choice}
                      @click=${() => pick(at)}
                    >
                      ${rich(label)}
                    </button>`,
                )}
              </div>`
            : nothing
        }
        ${text ? html`<p>${rich(text)}</p>` : nothing}
        <p class="clock-face" role="timer">${faceOf(seconds)}</p>
        ${from() ? bar(1 - seconds / from()!) : nothing}
        <p class="clock-line" role="status">${rich(fill(line(), { time: faceOf(seconds) }))}</p>
        <div class="act-row">
          ${since ? action(words.stop, stop, true) : isOver() ? nothing : action(words.start, run, true)}
          ${action('🔄 Zerar', reset)}
        </div>`,
    );
  }

  show();
});
