// For toys that make their own sound.

export const noSound = 'Este aparelho não toca sons nesta página.';

/** A press must have asked for it: browsers let no page sound by itself. */
export function openSound(): AudioContext | undefined {
  try {
    const context = new AudioContext();
    // Some devices hand it over asleep.
    void context.resume().catch(() => {});
    return context;
  } catch {
    return undefined;
  }
}

export function noiseOf(context: BaseAudioContext, seconds: number): AudioBuffer {
  const buffer = context.createBuffer(
    1,
    Math.floor(context.sampleRate * seconds),
    context.sampleRate,
  );
  const samples = buffer.getChannelData(0);
  for (let at = 0; at < samples.length; at += 1) samples[at] = 2 * Math.random() - 1;
  return buffer;
}
