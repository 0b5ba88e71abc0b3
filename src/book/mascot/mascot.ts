// Wakes Prof. Velmo: he greets, comments answers, offers curiosities, and minds being poked.
import { getPreferences } from '../../frame/preferences.ts';
import { oneOf } from '../chance.ts';
import { hear } from '../events.ts';
import { pageData } from '../page-data.ts';
import { readingTime } from '../reading/reading-time.ts';
import type { MascotOptions } from './options.ts';
import { countTap, reactTo, type Mood } from './rules.ts';

export interface MascotData {
  options: MascotOptions;
  phrases: Readonly<Record<string, readonly string[]>>;
  sections: readonly string[];
}

const { options, phrases, sections } = pageData<MascotData>('mascot-data');
const bubble = document.getElementById('mascot-bubble')!;
const text = document.getElementById('velmo-msg')!;
const choice = document.getElementById('velmo-btns')!;
const face = document.getElementById('mascot-body')!;
const drawing = face.querySelector('svg')!;

const faceMs = 3500;
const tones = ['correct', 'wrong', 'angry', 'acid'] as const;
let bubbleTimer = 0;
let faceTimer = 0;
let offerIsOpen = false;
/** Where the page stood when he said a line that has no end of its own. */
let saidAt = NaN;

const turns = { click: 0, gossip: 0 };
const nextOf = (list: readonly string[] = [], turn: number) =>
  options.inTurn ? list[turn % list.length] : oneOf(list);

function look(mood: Mood): void {
  clearTimeout(faceTimer);
  drawing.dataset.mood = mood;
  faceTimer = window.setTimeout(() => (drawing.dataset.mood = 'neutral'), faceMs);
}

// From a timer: an endless animation would have the phone draw him sixty times a second.
setInterval(() => {
  if (document.hidden || !getPreferences().animationsEnabled) return;
  drawing.toggleAttribute('data-blinks', true);
  setTimeout(() => drawing.toggleAttribute('data-blinks', false), 140);
}, 5000);

interface Line {
  mood?: Mood;
  tone?: (typeof tones)[number];
  /** How long the line stays, when not as long as any other. */
  ms?: number;
  /** Followed by the question whether the reader wants to know. */
  asks?: boolean;
}

function say(words: string | undefined, { mood = 'speaking', tone, ms, asks }: Line = {}): void {
  if (!words) return;
  for (const name of tones) bubble.classList.toggle(`mood-${name}`, name === tone);
  text.textContent = words;
  choice.hidden = !asks;
  bubble.classList.remove('hide');
  look(mood);
  clearTimeout(bubbleTimer);
  const stays = ms ?? options.plain;
  saidAt = stays ? NaN : scrollY;
  if (stays) bubbleTimer = window.setTimeout(close, Math.max(stays, readingTime(words)));
}

// A line without an end of its own is over when the reader has moved on.
window.addEventListener(
  'scroll',
  () => {
    if (Math.abs(scrollY - saidAt) > innerHeight / 2) close();
  },
  { passive: true },
);

function close(): void {
  clearTimeout(bubbleTimer);
  bubble.classList.add('hide');
}

let taps = { count: 0, at: 0 };
face.addEventListener('click', () => {
  taps = countTap(taps, Date.now());
  const { anger } = options;
  if (anger && taps.count >= anger.taps) {
    taps = { count: 0, at: 0 };
    say(oneOf(phrases.angry), { mood: 'angry', tone: 'angry', ms: anger.for });
  } else {
    turns.click += 1;
    say(nextOf(phrases.click ?? phrases.welcome, turns.click), {
      mood: phrases.click ? 'happy' : 'thinking',
    });
  }
});

bubble.addEventListener('click', ({ target }) => {
  const button = (target as Element).closest<HTMLElement>('button');
  if (button?.dataset.gossip === 'yes')
    say(nextOf(phrases.gossip, turns.gossip), { mood: 'happy' });
  if (button?.dataset.gossip === 'no') say(oneOf(phrases.noGossip), { mood: 'sneaky' });
  if (button?.dataset.gossip) {
    offerIsOpen = false;
    turns.gossip += 1;
  }
  if (button && 'close' in button.dataset) close();
});

hear('book:say', ({ text: words }) => say(words));

const { reacts, saysResult, welcome, offer } = options;
if (reacts) {
  hear('book:answer', (answer) => {
    const { phrases: list, mood, tone } = reactTo(answer, reacts.sharp);
    say(oneOf(phrases[list]), { mood, tone, ms: reacts.for });
  });
}
if (saysResult) {
  hear('book:result', ({ line, percent }) =>
    say(line, {
      mood: percent >= 60 ? 'correct' : 'surprised',
      tone: percent >= 60 ? 'correct' : 'wrong',
    }),
  );
}

if (welcome) {
  setTimeout(() => say(oneOf(phrases.welcome), { mood: 'happy', ms: welcome.for }), welcome.after);
}

if (offer && phrases.newContent?.length && 'IntersectionObserver' in window) {
  let reached = '';
  let waiting = 0;
  const watcher = new IntersectionObserver(
    (entries) => {
      const id = entries.find(({ isIntersecting }) => isIntersecting)?.target.id;
      if (!id || id === reached) return;
      reached = id;
      clearTimeout(waiting);
      waiting = window.setTimeout(() => {
        if (offer.waitsForAnswer && offerIsOpen) return;
        if (Math.random() < (offer.remarks ?? 0)) return say(oneOf(phrases.remark));
        offerIsOpen = true;
        say(nextOf(phrases.newContent, turns.gossip), { asks: true, ms: offer.for });
      }, offer.after);
    },
    { rootMargin: `0px 0px -${offer.share * 100}%` },
  );
  for (const id of sections) watcher.observe(document.getElementById(id)!);
}
