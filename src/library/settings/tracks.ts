/** The guild's music, played in random order. */
export const BG_TRACKS = [1, 2, 3, 4, 5].map(
  (number) => `assets/audio/musica-bg/musica-fundo-${number}.mp3`,
);

/** Position of the next track; never the one that has just been played. */
export function nextTrack(last: number | null, count: number, random = Math.random): number {
  if (last === null || count < 2) return Math.floor(random() * count);
  return (last + 1 + Math.floor(random() * (count - 1))) % count;
}
