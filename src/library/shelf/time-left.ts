/** How long a deadline is away, as students read it; null once it has passed. */
export function timeLeft(deadline: string, now = Date.now()): string | null {
  const span = Date.parse(deadline) - now;
  if (!(span > 0)) return null;
  const minutes = Math.floor(span / 60_000);
  const hours = Math.floor(minutes / 60);
  return `${hours ? `${hours}h ` : ''}${minutes % 60}min restantes`;
}
