// Paper torn by hand: a rectangle whose edge wanders, as a `clip-path`.
import { between } from '#book/chance.ts';

/** Points on each side, and how far in they may lie, in pixels. */
const long = 13;
const short = 7;

export function tornEdge(least: number, most: number): string {
  const inward = () => `${between(least, most).toFixed(1)}px`;
  const side = (points: number, point: (share: string) => string) =>
    Array.from({ length: points }, (_, at) =>
      point(`${((100 * (at + between(0.15, 0.85))) / points).toFixed(1)}%`),
    );
  const far = () => `calc(100% - ${inward()})`;
  const points = [
    ...side(long, (share) => `${share} ${inward()}`),
    ...side(short, (share) => `${far()} ${share}`),
    ...side(long, (share) => `${share} ${far()}`).reverse(),
    ...side(short, (share) => `${inward()} ${share}`).reverse(),
  ];
  return `polygon(${points.join()})`;
}
