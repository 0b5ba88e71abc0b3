// The climb's effects, and a tune that makes itself up from the stage's five notes.
import { fadeOut, noise, openBus, osc } from '../synth.ts';
import { difficulty, paradise, stageIndex, stageOf } from './stages.ts';
import type { Effect } from './world.ts';

/**
 * The filter frequency rises by 180 for each stage, from 900 in stage 0 to 1980 in stage 6, so the
 * same noise sounds brighter higher up.
 */
const hiss = (s: number, kind: BiquadFilterType, dur: number, volume: number) =>
  noise({ kind, dur, volume, freq: 900 + 180 * s });

/**
 * Keyed by `Effect`, so a new member of that union does not compile until it has a sound here.
 */
const effects: Record<Effect, (stage: number) => void> = {
  jump(s) {
    osc({ type: 'sine', freq: 180 + 35 * s, dur: 0.18, peak: 0.18 });
    osc({ type: 'triangle', freq: 260 + 45 * s, dur: 0.14, peak: 0.08, delay: 0.04 });
  },
  break(s) {
    hiss(s, 'lowpass', 0.22, 0.2);
    osc({ type: 'square', freq: 100, dur: 0.23, peak: 0.16 });
  },
  relic(s) {
    for (const [place, note] of [520, 780, 1040, 1560].entries())
      osc({ type: 'sine', freq: note + 40 * s, dur: 0.28, peak: 0.12, delay: place * 0.045 });
  },
  hazard: (s) => hiss(s, 'bandpass', 0.2, 0.38),
  death(s) {
    hiss(s, 'lowpass', 0.6, 0.34);
    osc({ type: 'sawtooth', freq: 90, dur: 0.9, peak: 0.28 });
  },
  stage() {
    for (const [place, freq] of [220, 330, 440, 660, 880].entries())
      osc({ type: 'triangle', freq, dur: 0.4, peak: 0.13, delay: place * 0.07 });
  },
};

export const sfx = (effect: Effect, score: number): void => effects[effect](stageIndex(score));

/** Each line plays a note and tells how many milliseconds later its next one comes. */
function tune(score: number, bus: GainNode): number {
  const s = stageIndex(score);
  // `Math.random()` stays below 1, so the index runs from 0 to 4. A scale with fewer than five
  // notes would give an undefined frequency, which the `!` hides.
  const freq = stageOf(score).scale[Math.floor(Math.random() * 5)]!;
  const type = s >= 4 ? 'sine' : 'triangle';
  osc({ freq, type, dur: s >= 5 ? 1.4 : 0.9, peak: s === paradise ? 0.08 : 0.11 }, bus);
  // At score 0 the difficulty is 1, so the gap is 650 to 910 ms. Difficulty has no ceiling, and
  // without the floor of 180 the gap would shrink to nothing.
  return Math.max(180, 720 - 70 * difficulty(score) + Math.random() * 260);
}

function pulse(score: number, bus: GainNode): number {
  const voice = stageIndex(score) === paradise ? { freq: 72, peak: 0.16 } : { freq: 54, peak: 0.1 };
  osc({ ...voice, type: 'sine', dur: 0.35 }, bus);
  return Math.max(300, 980 - 85 * difficulty(score));
}

let music: GainNode | undefined;
const timers: ReturnType<typeof setTimeout>[] = [];

export function startMusic(scoreNow: () => number): void {
  // A second start would overwrite the stored timers, and the first pair of lines could then no
  // longer be stopped.
  if (music) return;
  const bus = (music = openBus(0.2));
  if (!bus) return;
  for (const [place, line] of [tune, pulse].entries()) {
    // Each line books its own next note and keeps its pending timer in its own slot. The score is
    // read anew for each note, so the music follows the run.
    const play = () => (timers[place] = setTimeout(play, line(scoreNow(), bus)));
    play();
  }
}

export function stopMusic(): void {
  // The timers go first, or the lines would keep booking notes on a bus that has faded out.
  timers.forEach((timer) => clearTimeout(timer));
  if (music) fadeOut(music, 0.35);
  music = undefined;
}
