// What the topics of this book share: the form of their open questions, and of their votes.
import { callout, poll, type OpenQuestion } from '#book/write.ts';

interface Guidance {
  /** Heads the window that "Explique melhor" opens. */
  title: string;
  /** How to begin. */
  hint: string;
  /** The same task on another case: its lead, then its lines. */
  example: readonly [lead: string, ...lines: string[]];
  closing?: string;
}

/** An open question, and what helps her who doesn't know how to begin. */
export const guided = (
  ask: string,
  { title, hint, example: [lead, ...lines], closing }: Guidance,
): OpenQuestion => ({
  ask,
  title,
  hint,
  guide: [callout(`🔎 ${lead}`, ...lines), ...(closing ? [closing] : [])],
});

type Position = readonly [option: string, comment: string];

/** A question of opinion with four positions, each with its comment. `quiet`: Prof. Velmo says nothing. */
export const vote = (
  name: string,
  question: string,
  positions: readonly [Position, Position, Position, Position],
  { quiet = false } = {},
) =>
  poll(name, {
    title: '🗳️ De que lado você está?',
    question,
    options: positions.map(([option]) => option),
    why: positions.map(([, comment]) => comment),
    mascot: !quiet && {
      done: 'Boa reflexão! Essa é uma discussão real que está acontecendo agora nos tribunais e parlamentos do mundo. 💜',
    },
  });
