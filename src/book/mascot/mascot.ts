// Wakes Prof. Velmo: he greets, comments answers, and minds being poked.
import { reading, watchAttention } from '../../frame/attention.ts';
import { getPreferences } from '../../frame/preferences.ts';
import { oneOf } from '../chance.ts';
import { hear } from '../events.ts';
import { pageData } from '../page-data.ts';
import { sectionInView } from '../page/navigation.ts';
import { readingTime } from '../reading/reading-time.ts';
import type { MascotOptions } from './options.ts';
import { countTap, lineInTurn, linesFor, reactTo, type Mood, type Phrases } from './rules.ts';

export interface MascotData {
  options: MascotOptions;
  phrases: Phrases;
  phrasesIn?: Readonly<Record<string, Phrases>>;
  sections: readonly string[];
}

export const { options, phrases, phrasesIn, sections } = pageData<MascotData>('mascot-data');
export const bubble = document.getElementById('mascot-bubble')!;
const text = document.getElementById('velmo-msg')!;
/** Yes and no, under a question of his. */
export const choice = document.getElementById('velmo-btns')!;
const face = document.getElementById('mascot-body')!;
const drawing = face.querySelector('svg')!;

const faceMs = 3500;
const tones = ['correct', 'wrong', 'angry', 'acid'] as const;
let bubbleTimer = 0;
let faceTimer = 0;
/** Where the page stood when he spoke. */
let saidAt = 0;

/** What he can tell here: the section's own lines, or the topic's curiosities, or the book's. */
export function linesHere(list: string, here = sectionInView()): readonly string[] {
  const own = options.ofTopic && (list === 'click' || list === 'gossip') && here;
  return (own && curiositiesIn(own)) || linesFor(list, here, phrases, phrasesIn);
}

function curiositiesIn(section: string): string[] | undefined {
  const block = document.getElementById(section);
  const topic = block?.querySelector('.tab-panel.active[id^="topic-"]') ?? block;
  const texts = topic?.querySelector<HTMLElement>('[data-texts]')?.dataset.texts;
  return texts && JSON.parse(texts);
}

const turns = new Map<string, number>();

function look(mood: Mood): void {
  clearTimeout(faceTimer);
  drawing.dataset.mood = mood;
  faceTimer = window.setTimeout(() => (drawing.dataset.mood = 'neutral'), faceMs);
}

// From a timer: an endless animation would have the phone draw him sixty times a second. While she
// reads he keeps still, like all else.
let isReading = false;
watchAttention(reading, (busy) => (isReading = !busy));
setInterval(() => {
  if (isReading || document.hidden || !getPreferences().animationsEnabled) return;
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

export function say(
  words: string | undefined,
  { mood = 'speaking', tone, ms, asks }: Line = {},
): void {
  if (!words) return;
  for (const name of tones) bubble.classList.toggle(`mood-${name}`, name === tone);
  text.textContent = words;
  choice.hidden = !asks;
  bubble.classList.remove('hide');
  look(mood);
  clearTimeout(bubbleTimer);
  const stays = ms ?? options.plain;
  saidAt = scrollY;
  if (stays) bubbleTimer = window.setTimeout(close, Math.max(stays, readingTime(words)));
}

// A line is over when the reader has moved on.
window.addEventListener(
  'scroll',
  () => {
    if (Math.abs(scrollY - saidAt) > innerHeight / 2) close();
  },
  { passive: true },
);

export function close(): void {
  clearTimeout(bubbleTimer);
  bubble.classList.add('hide');
}

let taps = { count: 0, at: 0 };
face.addEventListener('click', () => {
  const { anger } = options;
  taps = countTap(taps, Date.now(), anger?.within);
  if (anger && taps.count >= anger.taps) {
    if (!anger.lasts) taps = { count: 0, at: 0 };
    say(oneOf(phrases.angry), { mood: 'angry', tone: 'angry', ms: anger.for });
  } else {
    const own = linesHere('click');
    const lines = own.length > 0 ? own : (phrases.welcome ?? []);
    const gossip = options.tapGossip ? [oneOf(linesHere('gossip'))!] : [];
    say(options.inTurn ? lineInTurn(turns, lines) : oneOf([...lines, ...gossip]), {
      mood: own.length > 0 ? 'happy' : 'thinking',
    });
  }
});

bubble.addEventListener('click', ({ target }) => {
  if ((target as Element).closest('[data-close]')) close();
});

hear('book:say', ({ text: words, mood }) => say(words, { mood }));

const { reacts, saysResult, welcome } = options;
if (reacts) {
  hear('book:answer', (answer) => {
    const { phrases: list, mood, tone } = reactTo(answer, reacts.sharp);
    const own = tone === 'acid' ? phrases.acid : undefined;
    say(oneOf(own ?? linesHere(list)), { mood, tone, ms: reacts.for });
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
  setTimeout(() => {
    // She may have made him speak before that.
    if (bubble.matches('.hide')) say(oneOf(phrases.welcome), { mood: 'happy', ms: welcome.for });
  }, welcome.after);
}
