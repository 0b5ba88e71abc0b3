// Each voice is a burst of noise that fades. The drum's is too low for a phone to sound, so its skin sounds too.
import { noiseOf } from '../mixer/sound.ts';
import type { Voice } from './record.ts';

interface Sound {
  type: BiquadFilterType;
  frequency: number;
  seconds: number;
  /** So that none hides another, and all three at once still fit. */
  level: number;
  /** The tone of a skin: where it begins, and where it sinks to. */
  skin?: readonly [from: number, to: number];
}

const sounds: Readonly<Record<Voice, Sound>> = {
  tambor: { type: 'lowpass', frequency: 160, seconds: 0.18, level: 0.5, skin: [330, 80] },
  pandeiro: { type: 'bandpass', frequency: 1800, seconds: 0.09, level: 0.6 },
  xeque: { type: 'highpass', frequency: 6000, seconds: 0.05, level: 0.15 },
};

export function hit(out: AudioNode, voice: Voice, time: number): void {
  const { context } = out;
  const { type, frequency, seconds, level, skin } = sounds[voice];
  const end = time + seconds;
  const fade = new GainNode(context, { gain: 0 });
  fade.gain.setValueAtTime(level, time).exponentialRampToValueAtTime(0.001, end);
  fade.connect(out);

  const buffer = noiseOf(context, seconds);
  const samples = buffer.getChannelData(0);
  samples.forEach((sample, at) => (samples[at] = sample * (1 - at / samples.length)));
  const burst = new AudioBufferSourceNode(context, { buffer });
  burst.connect(new BiquadFilterNode(context, { type, frequency })).connect(fade);
  burst.start(time);

  if (!skin) return;
  const tone = new OscillatorNode(context, { type: 'triangle' });
  tone.frequency.setValueAtTime(skin[0], time).exponentialRampToValueAtTime(skin[1], end);
  tone.connect(fade);
  tone.start(time);
  tone.stop(end);
}
