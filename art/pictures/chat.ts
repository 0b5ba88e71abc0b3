// The wall behind the conversations: the guild's things in thin lines, so quiet that text stays clear.
// It repeats without a seam.
import { colour } from '../toolkit/palette.ts';

const things = [
  // book, quill, scroll, key, star, tower, candle, hourglass, shield, flask, lantern, feather hat
  'M0-14Q-12-24-28-20V12Q-12 8 0 18Q12 8 28 12V-20Q12-24 0-14zM0-14V18M-21-10q8-1 14 3M-21-1q8-1 14 3M21-10q-8-1-14 3',
  'M-18 24Q-4-4 20-26C26-6 10 12-8 14M-18 24L-8 14M-2 4l8-1M4-5l8-1M10-14l7-1',
  'M-16-20h30q8 0 8 7t-8 6h-4V18q0 7-7 7h-26q-7 0-7-7h22V-13q0-7-8-7t-8 7v31M-8-6h12M-8 3h12',
  'M-10-10a10 10 0 1 0 .1 0zM-3 7L22-18M16-12l7 7M9-5l5 5',
  'M0-24L6-6L24 0L6 6L0 24L-6 6L-24 0L-6-6z',
  'M-12 24V-4H12V24zM-17-4H17L0-28zM-4 24V14q4-6 8 0v10M0 2v5',
  'M-7 18V-6H7V18zM-16 18H16M0-8Q-8-14 0-26Q8-14 0-8z',
  'M-14-22H14M-14 22H14M-10-22Q-10-6 0 0Q10 6 10 22M10-22Q10-6 0 0Q-10 6-10 22M-5 16Q0 10 5 16',
  'M0-22Q-10-16-20-20Q-24 12 0 24Q24 12 20-20Q10-16 0-22zM0-10V14M-10-1H10',
  'M-6-22H6M-4-22V-6L-18 18Q-18 23-12 23H12Q18 23 18 18L4-6V-22M-13 9H13M-3 15h.1M5 17h.1',
  'M-10-10H10L13 16H-13zM-14 16H14M0-10v-6M-7-16q7-10 14 0M0-2q-5 6 0 12q5-6 0-12z',
  'M-26 12Q0 22 26 12Q16 4 12 4Q10-16 18-24Q-8-24-12 4Q-18 6-26 12zM-12 3Q0 8 12 3',
];

export function chatWall(): string {
  const [across, down, step] = [4, 6, 90];
  let body = '';
  for (let row = 0; row < down; row++) {
    for (let column = 0; column < across; column++) {
      const x = column * step + (row % 2 ? step : step / 2);
      const y = row * step + step / 2;
      const thing = things[((row * across + column) * 5) % things.length]!;
      const turn = ((column * 53 + row * 37) % 40) - 20;
      // what reaches over the right edge comes in again on the left
      for (const place of x + 30 > across * step ? [x, x - across * step] : [x])
        body += `<path d="${thing}" transform="translate(${place} ${y}) rotate(${turn})"/>`;
    }
  }
  const [width, height] = [across * step, down * step];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<path d="M0 0h${width}v${height}H0z" fill="${colour('wood-900')}"/>` +
    `<g fill="none" stroke="${colour('gold-400')}" stroke-opacity=".13" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${body}</g></svg>`
  );
}
