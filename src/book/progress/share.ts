/** How much of the book the reader has ticked, and how the bar says it. */
export function shareRead(done: number, count: number, byTopic: boolean) {
  const percent = Math.round((done / count) * 100);
  const text = byTopic
    ? `${done}/${count} temas concluídos · ${percent}%`
    : `${percent}% concluído`;
  return { percent, text };
}
