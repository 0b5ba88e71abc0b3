// What a game of the dance floor is worth.

export const beatsInAGame = 20;
/** How long a beat can be hit, in intervals of its rhythm. */
export const beatLasts = 1.8;

export interface Score {
  points: number;
  /** Hits in a row. */
  combo: number;
  hits: number;
  lives: number;
}

export const freshScore: Score = { points: 0, combo: 0, hits: 0, lives: 3 };

/** Every third hit in a row raises what the next ones are worth. */
export function afterHit({ points, combo, hits, lives }: Score): Score {
  const row = combo + 1;
  return { points: points + 10 + 5 * Math.floor(row / 3), combo: row, hits: hits + 1, lives };
}

export const afterMiss = (score: Score): Score => ({
  ...score,
  combo: 0,
  lives: Math.max(0, score.lives - 1),
});

const ranks: readonly (readonly [from: number, rank: string])[] = [
  [250, '🏆 MESTRE DA DANÇA!'],
  [180, '🥇 Dançarino profissional!'],
  [120, '🥈 Quase no ritmo!'],
  [60, '🥉 Precisa praticar mais...'],
  [0, '😅 Pisa no palco não!'],
];

export const rankOf = (points: number): string => ranks.find(([from]) => points >= from)![1];
