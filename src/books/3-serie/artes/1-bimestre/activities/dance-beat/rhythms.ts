/*
 * Holds the four rhythms of the dance game as plain data.
 */
import type { Rhythm } from './record.ts';

/**
 * The game opens with the first entry, and solve times itself by it. A new one needs a name of its
 * own and an interval of at least 200.
 */
export const rhythms: readonly Rhythm[] = [
  {
    name: 'Forró',
    interval: 900,
    colours: ['#7c3aed', '#db2777', '#f59e0b'],
    symbols: ['🪗', '🎵', '💃', '✨'],
  },
  {
    name: 'Samba',
    interval: 700,
    colours: ['#059669', '#0891b2', '#dc2626'],
    symbols: ['🥁', '🎶', '🕺', '🔥'],
  },
  {
    name: 'Frevo',
    interval: 500,
    colours: ['#db2777', '#f59e0b', '#7c3aed'],
    symbols: ['☂️', '⚡', '💨', '🎉'],
  },
  {
    name: 'Street',
    interval: 750,
    colours: ['#0891b2', '#10b981', '#f59e0b'],
    symbols: ['🤸', '💥', '👟', '🏆'],
  },
];
