/*
 * Sends ten emoji up from the middle of an element: the spans are appended to the body together
 * and removed together one second later.
 */
import { between, oneOf } from '#book/chance.ts';

const emoji = ['✨', '🎉', '⭐', '💚', '🔥'];

/** Emoji fly up from what she has just answered right. */
export function burstOver(element: Element): void {
  const { left, top, width, height } = element.getBoundingClientRect();
  const sparks = Array.from({ length: 10 }, () => {
    const spark = document.createElement('span');
    spark.className = 'burst-p';
    spark.ariaHidden = 'true';
    spark.textContent = oneOf(emoji)!;
    spark.style.left = `${left + width / 2}px`;
    // The start is capped at 110 px below the top: an element 100 px tall bursts at 50, one of 600
    // px at 110.
    spark.style.top = `${top + Math.min(height / 2, 110)}px`;
    spark.style.setProperty('--dx', `${between(-85, 85)}px`);
    spark.style.setProperty('--dy', `${between(-180, -30)}px`);
    return spark;
  });
  document.body.append(...sparks);
  setTimeout(() => sparks.forEach((spark) => spark.remove()), 1000);
}
