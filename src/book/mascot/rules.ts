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

/** Quick taps make one run. */
export const countTap = (taps: Taps, now: number, within = 600): Taps => ({
  count: now - taps.at < within ? taps.count + 1 : 1,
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

export type Phrases = Readonly<Record<string, readonly string[]>>;

/** His lines of one kind; a section's own go before the book's. */
export const linesFor = (
  list: string,
  here: string | undefined,
  phrases: Phrases,
  phrasesIn: Readonly<Record<string, Phrases>> = {},
): readonly string[] => phrasesIn[here ?? '']?.[list] ?? phrases[list] ?? [];

/** The line after the last one heard. Lists that two sections share go on where she left them. */
export function lineInTurn(turns: Map<string, number>, list: readonly string[]): string {
  const turn = turns.get(list[0]!) ?? 0;
  turns.set(list[0]!, turn + 1);
  return list[turn % list.length]!;
}
