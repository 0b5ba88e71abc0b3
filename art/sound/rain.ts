// Rain on roof tiles, heard from a warm room: a soft murmur and single drops.
import { chance } from '../toolkit/svg.ts';
import { apply, highpass, lowpass } from './filter.ts';
import { ring } from './ringing.ts';
import { inCircles, lay, silence, type Stereo } from './signal.ts';

/**
 * Makes a stereo bed of filtered noise with ringing drops laid over it, built so that its end runs
 * into its start.
 */
const DROPS_PER_SECOND = 9;

export function rain(seconds: number): Stereo {
  const luck = chance(7);
  const murmur = (): Float32Array =>
    silence(seconds).map((_, i, { length }) => {
      // Three and five whole turns fit the length, so the gust is 1 at both ends and no step is
      // heard where the sound repeats.
      const gust =
        1 + 0.3 * Math.sin((6 * Math.PI * i) / length) * Math.sin((10 * Math.PI * i) / length);
      return 0.16 * gust * (luck() + luck() - 1);
    });
  // Only the murmur needs the lead-in that lets the filters settle; `lay` already wraps the drops
  // round the end.
  const sides = inCircles([murmur(), murmur()], ([left, right]) => {
    const throughWalls = [highpass(220), lowpass(900), lowpass(1600)];
    return [apply(left, throughWalls), apply(right, throughWalls)];
  });
  for (let drop = 0; drop < seconds * DROPS_PER_SECOND; drop++) {
    const frequency = 500 * 4 ** luck();
    // Cubing makes most drops faint: a draw of 0.5 gives 0.11 × 0.125, about 0.014.
    const level = 0.11 * luck() ** 3;
    const fades = 0.03 + 0.05 * luck();
    const sound = ring(
      [
        { frequency, level, fades },
        { frequency: 1.7 * frequency, level: 0.4 * level, fades: 0.6 * fades },
      ],
      0.12,
      0.002,
    );
    const [at, seat] = [luck() * seconds, luck()];
    lay(sides[0], sound, at, 1 - seat);
    lay(sides[1], sound, at, seat);
  }
  return sides;
}
