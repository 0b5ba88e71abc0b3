// The four sounds of the studio. Three go on by themselves, and the bell is struck.
import type { Layer } from './record.ts';
import { noiseOf } from './sound.ts';

export interface Studio extends Readonly<Record<Exclude<Layer, 'bell'>, GainNode>> {
  /** All sounds meet here. */
  out: GainNode;
}

/** How loud each is with its slider at the top. */
const loudest: Readonly<Record<Layer, number>> = {
  crowd: 0.22,
  tension: 0.18,
  water: 0.3,
  bell: 0.25,
};

/** All four at their top stay below what a phone can sound. */
const volume = 1.8;

/** In seconds: a sound glides to its new level. */
const glide = 0.25;

/** Adds a slow wave to what it moves. */
function sway(moved: AudioParam, context: BaseAudioContext, frequency: number, depth: number) {
  const wave = new OscillatorNode(context, { frequency });
  wave.connect(new GainNode(context, { gain: depth })).connect(moved);
  wave.start();
}

function noiseThrough(filter: BiquadFilterNode): AudioNode {
  const { context } = filter;
  const noise = new AudioBufferSourceNode(context, { buffer: noiseOf(context, 2), loop: true });
  noise.start();
  return noise.connect(filter);
}

/** Silent until `setLevel` brings its sounds up. */
export function openStudio(context: BaseAudioContext): Studio {
  const street = new BiquadFilterNode(context, { type: 'bandpass', frequency: 800, Q: 0.6 });
  const swell = new GainNode(context);
  sway(swell.gain, context, 0.4, 0.15 / loudest.crowd);

  const drone = new OscillatorNode(context, { type: 'sawtooth', frequency: 55 });
  sway(drone.frequency, context, 0.3, 6);
  drone.start();

  const river = new BiquadFilterNode(context, { type: 'lowpass', frequency: 350 });
  sway(river.frequency, context, 0.18, 120);

  const out = new GainNode(context, { gain: volume });
  const channel = (sound: AudioNode) => {
    const level = new GainNode(context, { gain: 0 });
    sound.connect(level).connect(out);
    return level;
  };
  return {
    out,
    crowd: channel(noiseThrough(street).connect(swell)),
    tension: channel(drone),
    water: channel(noiseThrough(river)),
  };
}

/** From 0 to 1. The bell takes its level when it is struck. */
export function setLevel(studio: Studio, layer: Layer, level: number): void {
  if (layer === 'bell') return;
  const { gain, context } = studio[layer];
  const now = context.currentTime;
  const from = gain.value;
  gain
    .cancelScheduledValues(now)
    .setValueAtTime(from, now)
    .linearRampToValueAtTime(level * loudest[layer], now + glide);
}

export function strikeBell({ out }: Studio, level: number): void {
  const { context } = out;
  const now = context.currentTime;
  const bell = new OscillatorNode(context, { frequency: 1320 });
  const ring = new GainNode(context, { gain: 0 });
  ring.gain
    .setValueAtTime(0, now)
    .linearRampToValueAtTime(level * loudest.bell, now + 0.05)
    .exponentialRampToValueAtTime(0.0001, now + 1.8);
  bell.connect(ring).connect(out);
  bell.start(now);
  bell.stop(now + 2);
}
