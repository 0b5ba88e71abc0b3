/*
 * Plays a looping rhythm of eight steps on a card and lets its cells be changed while it sounds. A
 * press opens the audio context, then `plan` sets timers for one step and, from within them, plans
 * the next. The grid and the timers share `pattern`, `sound` and `now`, so a changed cell is heard
 * when its step comes round. Each change ends in `show`.
 */
import { html } from 'lit-html';
import { action, draw, verdict } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { noSound, openSound } from '../mixer/sound.ts';
import type { Drums } from './record.ts';
import { hit } from './voices.ts';

const steps = [1, 2, 3, 4, 5, 6, 7, 8];
/** 100 beats a minute, and two steps a beat. */
const stepSeconds = 0.3;
/** A sound is given to the device a moment early: its clock keeps better time than the page's. */
const early = 0.08;

wake<Drums>('drums', (card, { rows, ...record }, host) => {
  const words = {
    play: '▶️ Tocar Baque',
    stop: '⏸️ Parar Baque',
    reset: '↩️ Ritmo original',
    ...record.words,
  };
  // New sets each time, so that toggling cells leaves the record's `hits` as they were and `reset`
  // can come back to them.
  const original = () => rows.map(({ hits }) => new Set(hits));
  let pattern = original();
  let sound: AudioContext | undefined;
  let isMute = false;
  /** The step that sounds; 0 before the first. */
  let now = 0;

  function start() {
    sound = openSound();
    isMute = !sound;
    if (sound) {
      plan(1, sound.currentTime + stepSeconds);
      host.progress({ done: true, score: 0, total: 0 });
    }
    show();
  }

  /** What she changes until just before the step is still heard in it. */
  function plan(step: number, time: number) {
    const { destination } = sound!;
    const wait = time - sound!.currentTime;
    host.after(1000 * (wait - early), () => {
      // A timer that comes late must not ask for a moment that has passed. A step due at 2.0 whose
      // timer runs at 2.1 sounds at 2.1, and the next is due at 2.4, so the beat shifts instead of
      // bunching up.
      const inTime = Math.max(time, sound!.currentTime);
      rows.forEach(({ voice }, row) => pattern[row]!.has(step) && hit(destination, voice, inTime));
      // After step 8 comes 8 % 8 + 1 = 1.
      plan((step % steps.length) + 1, inTime + stepSeconds);
    });
    // The light waits the full time: for a step 300 ms away, the sound is handed over after 220 ms
    // and the cell lights after 300.
    host.after(1000 * wait, () => {
      now = step;
      show();
    });
  }

  function stop() {
    if (!sound) return;
    void sound.close();
    sound = undefined;
    now = 0;
    // The timers of `plan` read `sound`, so none of them may run once it is undefined.
    host.restart();
    show();
  }

  function toggle(row: Set<number>, step: number) {
    if (!row.delete(step)) row.add(step);
    show();
  }

  function reset() {
    pattern = original();
    show();
  }

  const rowView = ({ voice, label }: Drums['rows'][number], at: number) => {
    const row = pattern[at]!;
    // Leaves out what stands before the first letter: "🪣 Balde" is read aloud as "Balde".
    const name = label.replace(/^[^\p{L}]+/u, '');
    return html`<div class="drums-row ${voice}" role="group" aria-label=${name}>
      <b class=${row.has(now) ? 'sounds' : ''}>${label}</b>
      <div>
        ${steps.map(
          (step) =>
            html`<button
              type="button"
              class="drums-cell ${step === now ? 'now' : ''}"
              aria-pressed=${row.has(step)}
              aria-label="${name}, tempo ${step}"
              @click=${() => toggle(row, step)}
            >
              <span>${step}</span>
            </button>`,
        )}
      </div>
    </div>`;
  };

  const show = () =>
    draw(
      card,
      html`<div class="drums-box">${rows.map(rowView)}</div>
        <div class="act-row">
          ${sound ? action(words.stop, stop, true) : action(words.play, start, true)}
          ${action(words.reset, reset)}
        </div>
        ${verdict(isMute && { tone: 'warning', text: noSound })}`,
    );

  show();
  host.watch(card, (isSeen) => isSeen || stop());
});
