// The games make their own sound: tones and noise, with no files. Silent until it is woken by a
// press, and on a device without a synthesiser.

export interface Tone {
  /** Hz */
  freq: number;
  /** Seconds, like `delay`. */
  dur: number;
  type: OscillatorType;
  peak: number;
  delay?: number;
}

export interface Noise {
  dur: number;
  volume: number;
  kind: BiquadFilterType;
  freq: number;
}

/** An exponential ramp can't reach zero. */
const silence = 0.0001;

let audio: AudioContext | undefined;

export function initAudio(): void {
  if (!audio && globalThis.AudioContext) audio = new AudioContext();
  if (audio && audio.state !== 'running') audio.resume().catch(() => {});
}

export function osc({ freq, dur, type, peak, delay = 0 }: Tone, out?: AudioNode): void {
  if (!audio) return;
  const start = audio.currentTime + delay;
  const voice = new OscillatorNode(audio, { type, frequency: freq });
  const envelope = audio.createGain();
  envelope.gain
    .setValueAtTime(silence, start)
    .exponentialRampToValueAtTime(peak, start + 0.02)
    .exponentialRampToValueAtTime(silence, start + dur);
  voice.connect(envelope).connect(out ?? audio.destination);
  voice.start(start);
  voice.stop(start + dur + 0.03);
}

export function noise({ dur, volume, kind, freq }: Noise): void {
  if (!audio) return;
  const buffer = audio.createBuffer(1, Math.ceil(audio.sampleRate * dur), audio.sampleRate);
  const samples = buffer.getChannelData(0);
  for (let i = 0; i < samples.length; i++) samples[i] = Math.random() * 2 - 1;
  const voice = new AudioBufferSourceNode(audio, { buffer });
  const envelope = audio.createGain();
  envelope.gain
    .setValueAtTime(volume, audio.currentTime)
    .exponentialRampToValueAtTime(silence, audio.currentTime + dur);
  voice
    .connect(new BiquadFilterNode(audio, { type: kind, frequency: freq }))
    .connect(envelope)
    .connect(audio.destination);
  voice.start();
}

/** A way to the output for tones that are to fade together. */
export function openBus(gain: number): GainNode | undefined {
  if (!audio) return undefined;
  const bus = new GainNode(audio, { gain });
  bus.connect(audio.destination);
  return bus;
}

export function fadeOut({ gain, context }: GainNode, seconds: number): void {
  gain
    .setValueAtTime(gain.value, context.currentTime)
    .exponentialRampToValueAtTime(silence, context.currentTime + seconds);
}
