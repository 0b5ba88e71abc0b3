// The typefaces that `LateTypefaces.astro` has kept waiting.
import { local } from '../platform/store.ts';

/** All at once, so that the text changes its letters only once. */
export async function bringTypefaces(): Promise<void> {
  const { classList } = document.documentElement;
  if (!classList.contains('klv-first-type')) return;
  const faces = ['1em Literata', 'italic 1em Literata', '1em "IM Fell English"'];
  const arrived = await Promise.allSettled(faces.map((face) => document.fonts.load(face)));
  classList.remove('klv-first-type');
  // From now on the device has them: the next page opens in its own letters.
  if (arrived.every(({ status }) => status === 'fulfilled')) local.writeText('klv-typefaces', '1');
}
