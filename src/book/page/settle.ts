// After the first screen: the text's typefaces, all at once, then half a section or a drawing in
// each idle moment.
import { whenIdle } from '../../platform/pause.ts';
import { local } from '../../platform/store.ts';
import { announce } from '../events.ts';
import { getFlowBlocks } from '../runtime-core.ts';

const { classList } = document.documentElement;
const waiting = getFlowBlocks();

const settleNext = () => waiting.shift()?.classList.add('settled');

/** A section's quiz is half of it, and has a moment of its own. */
function settleHalf(): void {
  const { classList } = waiting[0]!;
  if (classList.contains('half-settled')) settleNext();
  else classList.add('half-settled');
}

/** Before the page scrolls to an element: all down to it, and a screen more, gets its true height. */
export function settleDownTo(target: Element): void {
  const section = target.closest<HTMLElement>('main > section');
  for (let left = section ? waiting.indexOf(section) + 2 : 0; left > 0; left -= 1) settleNext();
  announce('book:aim', { target });
}

function settleAll(): void {
  if (waiting.length > 0) settleHalf();
  else {
    classList.add('klv-settled');
    // The drawings further down follow: when the reader gets there, the network may be gone.
    const drawing = document.querySelector<HTMLImageElement>('img[loading="lazy"]');
    if (!drawing) return;
    drawing.setAttribute('loading', 'eager');
  }
  // A frame between two steps, so that no touch waits for more than one.
  requestAnimationFrame(() => whenIdle(settleAll));
}

// Another width gives other heights: all is laid out once more, and then rests again.
let width = innerWidth;
addEventListener('resize', () => {
  if (innerWidth === width || !classList.contains('klv-settled')) return;
  width = innerWidth;
  classList.remove('klv-settled');
  requestAnimationFrame(() => whenIdle(() => classList.add('klv-settled')));
});

async function bringTypefaces(): Promise<void> {
  if (!classList.contains('klv-first-type')) return;
  const faces = ['1em Literata', 'italic 1em Literata', '1em "IM Fell English"'];
  const arrived = await Promise.allSettled(faces.map((face) => document.fonts.load(face)));
  classList.remove('klv-first-type');
  // From now on the device has them: the next book opens in its own letters.
  if (arrived.every(({ status }) => status === 'fulfilled')) local.writeText('klv-typefaces', '1');
}

/** From then on the letters stay where they are. */
export const typefacesReady = new Promise((loaded) => {
  if (document.readyState === 'complete') setTimeout(loaded);
  else addEventListener('load', () => setTimeout(loaded), { once: true });
})
  .then(bringTypefaces)
  .then(() => document.fonts.ready);

void typefacesReady.then(() => whenIdle(settleAll));
