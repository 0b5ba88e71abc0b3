// After the first screen: the text's typefaces, all at once, then in each idle moment as much of the book
// as a touch can wait for, or a drawing.
import { bringTypefaces } from '../../frame/late-typefaces.ts';
import { whenIdle } from '../../platform/pause.ts';
import { announce } from '../events.ts';
import { getFlowBlocks } from '../runtime-core.ts';

const { classList } = document.documentElement;
/** A section comes without what there is to do in it, which follows piece by piece. */
const waiting = [
  ...document.querySelectorAll('main > section, main :is(.act, .questions, .qmc-card)'),
];

const settleNext = () => waiting.shift()!.classList.add('settled');

/** Each piece is laid out at once, to see how long it takes. */
function settleSome(): void {
  const began = performance.now();
  do {
    settleNext();
    document.body.getBoundingClientRect();
  } while (waiting.length > 0 && performance.now() - began < 10);
}

/** Before the page scrolls to an element: all down to it, and a section more, gets its true height. */
export function settleDownTo(target: Element): void {
  const blocks = getFlowBlocks();
  const at = blocks.findIndex((block) => block.contains(target));
  const end = blocks[at + 1] ?? blocks[at]!;
  const isAbove = (piece: Element) =>
    end.compareDocumentPosition(piece) !== Node.DOCUMENT_POSITION_FOLLOWING;
  while (waiting[0] && isAbove(waiting[0])) settleNext();
  announce('book:aim', { target });
}

function settleAll(): void {
  if (waiting.length > 0) settleSome();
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

/** From then on the letters stay where they are. */
export const typefacesReady = new Promise((loaded) => {
  if (document.readyState === 'complete') setTimeout(loaded);
  else addEventListener('load', () => setTimeout(loaded), { once: true });
})
  .then(bringTypefaces)
  .then(() => document.fonts.ready);

void typefacesReady.then(() => whenIdle(settleAll));
