/** The faces he can make; the drawing knows them by these names. */
export type Mood =
  | 'neutral'
  | 'happy'
  | 'thinking'
  | 'surprised'
  | 'sneaky'
  | 'speaking'
  | 'angry'
  | 'correct'
  | 'wrong';

export interface Taps {
  count: number;
  at: number;
}

/** Taps less than 600 ms apart make one run. */
export const countTap = (taps: Taps, now: number): Taps => ({
  count: now - taps.at < 600 ? taps.count + 1 : 1,
  at: now,
});

export interface Reaction {
  phrases: 'correct' | 'wrong';
  mood: Mood;
  /** Colours the bubble. */
  tone: 'correct' | 'wrong' | 'acid';
}

/** What an answer does to him; the counts include it. */
export function reactTo(
  answer: { right: boolean; correct: number; answered: number },
  sharp = false,
): Reaction {
  if (answer.right) return { phrases: 'correct', mood: 'correct', tone: 'correct' };
  const wrongShare = (answer.answered - answer.correct) / answer.answered;
  const acid = sharp && answer.answered >= 3 && wrongShare > 0.6;
  return { phrases: 'wrong', mood: acid ? 'angry' : 'wrong', tone: acid ? 'acid' : 'wrong' };
}
