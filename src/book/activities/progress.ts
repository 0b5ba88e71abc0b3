/** Tells the book how far a game is: on the game's own element, and to whoever listens. */
export function setActivityProgress(
  card: HTMLElement,
  kind: string,
  complete: boolean,
  score: number,
  total: number,
): void {
  const count = (value: number) => Math.max(0, value || 0);
  const detail = { kind, complete, score: count(score), total: count(total) };
  card.dataset.klvActivity = 'true';
  card.dataset.klvActivityKind = kind;
  card.dataset.klvActivityComplete = complete ? '1' : '0';
  card.dataset.klvActivityScore = String(detail.score);
  card.dataset.klvActivityTotal = String(detail.total);
  document.dispatchEvent(new CustomEvent('klv-activity-progress', { detail }));
}
