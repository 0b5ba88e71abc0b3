import { reading, watchAttention } from '../../frame/attention.ts';
import { isStill, onPreferences } from '../../frame/preferences.ts';
import { between, oneOf } from '../chance.ts';
import { pageData } from '../page-data.ts';
import type { EffectOptions } from './options.ts';
import { isSpared } from './spared.ts';

export interface EffectsData {
  options: EffectOptions;
  symbols: readonly string[];
  sectionSymbols: Readonly<Record<string, readonly string[]>>;
}

const { options, symbols, sectionSymbols } = pageData<EffectsData>('effects-data');
const mayMove = () => !isStill() && !isSpared && !document.hidden;

/** After so many milliseconds without a touch, she has left the book alone. */
const leftAlone = 30_000;

function restWhenIdle(patience: number, selector: string): void {
  const moving = document.querySelectorAll(selector);
  watchAttention(patience, (busy) =>
    moving.forEach(({ classList }) => classList.toggle('klv-resting', !busy)),
  );
}

/** In rem. A few, since a phone draws each symbol anew for each size. */
const sizes = [0.8, 1.3, 1.8, 2.3, 2.8];

/** One that is `underWay` starts somewhere on the screen, not below it. */
function addFloater(layer: HTMLElement, symbols: readonly string[], underWay = false): void {
  if (!mayMove()) return;
  const floater = document.createElement('span');
  const seconds = between(9, 25);
  floater.className = 'flt';
  floater.textContent = oneOf(symbols) ?? '';
  floater.style.left = `${between(0, 94)}%`;
  floater.style.fontSize = `${oneOf(sizes)}rem`;
  floater.style.animationDuration = `${seconds}s`;
  floater.style.animationDelay = `${underWay ? -seconds * between(0.15, 0.8) : between(0, 5)}s`;
  floater.addEventListener('animationend', () => floater.remove());
  layer.append(floater);
}

/** What lies under the running head is out of sight too. */
function watchSight(element: Element, changed: (seen: boolean) => void): void {
  new IntersectionObserver((entries) => changed(entries.pop()!.isIntersecting), {
    rootMargin: '-80px 0px 0px',
  }).observe(element);
}

/** Lets symbols drift over a layer for as long as it is on screen. */
function drift(layer: HTMLElement, symbols: readonly string[], burst: number, every: number): void {
  const behindText = layer.matches('.sfloat-layer');
  const rests = () => layer.matches('.klv-resting');
  let timer = 0;
  watchSight(layer, (seen) => {
    clearInterval(timer);
    layer.replaceChildren();
    if (!seen) return;
    for (let i = 0; i < burst; i += 1) addFloater(layer, symbols, behindText);
    timer = window.setInterval(() => rests() || addFloater(layer, symbols), every);
  });
}

function startFloaters(): void {
  const layer = document.getElementById('floaters');
  if (layer) {
    drift(layer, symbols, options.cover.burst, options.cover.every);
    const tilt = ({ gamma, beta }: DeviceOrientationEvent) => {
      if (mayMove())
        layer.style.transform = `translate(${(gamma ?? 0) / 3}px, ${(beta ?? 0) / 6}px)`;
    };
    // The phone's sensor runs for as long as somebody listens.
    watchSight(layer, (seen) => {
      if (seen) window.addEventListener('deviceorientation', tilt);
      else window.removeEventListener('deviceorientation', tilt);
    });
  }
  const { sections } = options;
  if (!sections) return;
  for (const [id, itsSymbols] of Object.entries(sectionSymbols)) {
    const behind = document.createElement('div');
    behind.className = 'sfloat-layer';
    behind.setAttribute('aria-hidden', 'true');
    document.getElementById(id)?.prepend(behind);
    drift(behind, itsSymbols, 3, sections.every + between(0, sections.spread));
  }
}

const watcher = new IntersectionObserver(
  (entries) => {
    for (const { isIntersecting, target } of entries) {
      if (!isIntersecting) continue;
      target.classList.add('in');
      watcher.unobserve(target);
    }
    // Only now, so that what is on screen already stays there.
    document.documentElement.classList.toggle('can-reveal', !isSpared);
  },
  { threshold: 0.08 },
);

/** Takes up the blocks that are to fade in, also those that came later. */
function observeAll(): void {
  for (const block of document.querySelectorAll('.fi:not(.in)')) watcher.observe(block);
}

globalThis.observeAll = observeAll;
observeAll();
startFloaters();
restWhenIdle(reading, '.sfloat-layer');
restWhenIdle(leftAlone, '#floaters, #sumario');
const summary = document.getElementById('sumario');
if (summary) watchSight(summary, (seen) => summary.classList.toggle('klv-unseen', !seen));
onPreferences(({ animationsEnabled }) => {
  if (!animationsEnabled) document.querySelectorAll('.flt').forEach((floater) => floater.remove());
});
