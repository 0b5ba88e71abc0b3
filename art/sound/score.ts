// Music written as text:
//
//   d5:2 e5:1 | f5:1.5~ e5:.5 d5:1 | a4+c5+e5:3 |
//
// A note is its name and octave; `+` sounds notes together, `-` is a rest. `:2` gives the length in
// beats, which holds until another is given. `~` slurs into the next note, `>` leans on the note.

export interface Note {
  /** Beats from the start of the piece, and beats long. */
  at: number;
  lasts: number;
  /** In semitones, 69 being the A of 440 Hz. */
  pitch: number;
  /** How many notes of its chord lie below it. */
  rank: number;
  accent: boolean;
  slurred: boolean;
}

const STEPS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

function pitchOf(name: string): number {
  const [, letter, sign, octave] = /^([a-g])(#|b)?(\d)$/.exec(name) ?? [];
  const step = STEPS[letter ?? ''];
  if (step === undefined) throw new Error(`No such note: ${name}`);
  return 12 * (Number(octave) + 1) + step + (sign === '#' ? 1 : sign === 'b' ? -1 : 0);
}

export function read(score: string, beatsPerBar: number): Note[] {
  const notes: Note[] = [];
  let at = 0;
  let lasts = 1;
  let slurred = false;
  score
    .trim()
    .replace(/\|$/, '')
    .split('|')
    .forEach((bar, index) => {
      for (const token of bar.trim().split(/\s+/)) {
        const [, names = '', beats, marks = ''] =
          /^([^:~>]+)(?::([\d.]+))?([~>]*)$/.exec(token) ?? [];
        if (beats) lasts = Number(beats);
        if (names !== '-') {
          const accent = marks.includes('>');
          const pitches = names.split('+').map(pitchOf);
          pitches.forEach((pitch, rank) => notes.push({ at, lasts, pitch, rank, accent, slurred }));
        }
        slurred = marks.includes('~');
        at += lasts;
      }
      if (Math.abs(at - (index + 1) * beatsPerBar) > 1e-6)
        throw new Error(`Bar ${index + 1} does not add up: ${bar.trim()}`);
    });
  return notes;
}

/** Plays the notes of each bar's chord one after the other: `broken('1 2 3 2', 'd3 a3 f4 | …')`. */
export function broken(order: string, chords: string, lasts = 0.5): string {
  return chords
    .trim()
    .split('|')
    .map((chord) => {
      const names = chord.trim().split(/\s+/);
      const played = order
        .split(' ')
        .map((place) => (place === '-' ? '-' : names[Number(place) - 1]));
      return `${played[0]}:${lasts} ${played.slice(1).join(' ')}`;
    })
    .join(' | ');
}

export const bars = (...lines: string[]): string =>
  lines.map((line) => line.trim().replace(/\|$/, '')).join(' | ');

export const rest = (count: number, beatsPerBar: number): string =>
  Array.from({ length: count }, () => `-:${beatsPerBar}`).join(' | ');
