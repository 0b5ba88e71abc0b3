/*
 * Mixes four sounds, each with a slider, and draws their wave on a canvas. Turning the studio on
 * sends its output through an analyser to the speakers, and starts the tolling of the bell and the
 * drawing. The sliders write to `levels`, which outlives the studio, so that levels set while it
 * is off are heard when it opens. Turning it off closes the context and clears `studio` and
 * `screen`, which the other functions look at first.
 */
import { html } from 'lit-html';
import { keyed } from 'lit-html/directives/keyed.js';
import { action, draw, verdict } from '#book/activities/draw.ts';
import { wake } from '#book/activities/wake.ts';
import { openStudio, setLevel, strikeBell, type Studio } from './layers.ts';
import type { Layer, Mixer } from './record.ts';
import { drawWave } from './screen.ts';
import { noSound, openSound } from './sound.ts';

const bellEveryMs = 2200;
/** After so long a sound has reached its new level. */
const settledMs = 300;

wake<Mixer>('mixer', (card, { layers }, host) => {
  /** From 0 to 100. Two sound at once, so that the first touch is heard. */
  const levels: Record<Layer, number> = { crowd: 60, tension: 0, water: 40, bell: 0 };
  const names = Object.keys(levels) as Layer[];
  let studio: Studio | undefined;
  let screen: AnalyserNode | undefined;
  let isMute = false;
  let frame = 0;
  let tolls = 0;

  function turnOn() {
    const context = openSound();
    isMute = !context;
    if (context) {
      studio = openStudio(context);
      screen = new AnalyserNode(context, { fftSize: 1024 });
      studio.out.connect(screen).connect(context.destination);
      // The studio opens silent, so each slider's level is given to it here, from 0 to 100 turned
      // into 0 to 1.
      for (const name of names) setLevel(studio, name, levels[name] / 100);
      host.after(bellEveryMs, toll);
      host.after(settledMs, trace);
    }
    changed();
  }

  function turnOff() {
    if (!studio) return;
    void (studio.out.context as AudioContext).close();
    studio = screen = undefined;
    // While `trace` draws a moving wave it asks for one frame after another, so the frame still
    // waiting is called off.
    cancelAnimationFrame(frame);
    host.restart();
    show();
  }

  function move(name: Layer, { target }: Event) {
    levels[name] = (target as HTMLInputElement).valueAsNumber;
    if (studio) setLevel(studio, name, levels[name] / 100);
    // A still screen is drawn once and not again by itself, so a moved slider needs a new drawing,
    // made when the glide to the new level is over.
    if (studio && host.isStill()) host.after(settledMs, trace);
    changed();
  }

  function toll() {
    // Planned before the level is looked at, so that a bell at 0 keeps its turn and is heard again
    // once its slider goes up.
    host.after(bellEveryMs, toll);
    if (!levels.bell) return;
    strikeBell(studio!, levels.bell / 100);
    // This is the key of the bell's icon: a new number makes lit-html build the icon anew with
    // each stroke.
    tolls += 1;
    show();
  }

  /** Where nothing is to move, the screen shows one moment of the sound. */
  function trace() {
    if (!screen) return;
    const moves = !host.isStill();
    drawWave(card.querySelector('canvas')!, screen, moves);
    if (moves) frame = requestAnimationFrame(trace);
  }

  function changed() {
    show();
    // With the levels at the start, 60 and 40 are above 0, so turning the studio on is already
    // enough. Moving sliders while it is off does not count.
    const sounding = names.filter((name) => levels[name] > 0);
    if (studio && sounding.length > 1) host.progress({ done: true, score: 0, total: 0 });
  }

  const channel = (name: Layer) => {
    const { icon, label } = layers[name];
    const level = levels[name];
    const sign = html`<span class="mixer-icon" aria-hidden="true">${icon}</span>`;
    return html`<label
      class="mixer-channel ${name} ${level ? 'open' : ''}"
      style="--level:${level}%"
    >
      ${keyed(name === 'bell' && tolls, sign)}
      <b>${label}</b>
      <input
        type="range"
        max="100"
        .value=${String(level)}
        @input=${(event: Event) => move(name, event)}
      />
    </label>`;
  };

  const show = () =>
    draw(
      card,
      html`<div class="mixer-desk ${studio ? 'live' : ''}">
          <div class="mixer-screen">
            <canvas width="640" height="160" aria-hidden="true" ?hidden=${!studio}></canvas>
            <p class="mixer-status" role="status">${studio ? 'ao vivo' : 'desligado'}</p>
          </div>
          ${studio ? action('⏸️ Desativar o estúdio sonoro', turnOff, true) : action('▶️ Ativar o estúdio sonoro', turnOn, true)}
          ${names.map(channel)}
        </div>
        ${verdict(isMute && { tone: 'warning', text: noSound })}`,
    );

  show();
  host.watch(card, (isSeen) => isSeen || turnOff());
});
