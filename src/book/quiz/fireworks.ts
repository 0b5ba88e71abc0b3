// Fireworks over the page, on a clear canvas: the result stays readable. Loaded when first earned.
import { newElement } from '../../frame/parts.ts';
import { isStill } from '../../frame/preferences.ts';
import { between, oneOf } from '../chance.ts';
import type { Celebration } from './options.ts';

interface Spark {
  x: number;
  y: number;
  vx: number;
  vy: number;
  color: string;
}

type Rocket = Spark & { targetY: number };
type Particle = Spark & { life: number; size: number };

// prettier-ignore
const palette = ['#ffd700', '#ff5e5e', '#5eafff', '#7cff5e', '#ff5edc', '#ffae42', '#9d5eff', '#5effe0', '#ffffff'];
/**
 * Upper limit of a particle's life and also the divisor of its opacity, which therefore never goes
 * above 1.
 */
const longestLife = 72;

/**
 * Starts just below the window. Speeds are pixels a frame, and a negative `vy` goes up.
 */
const newRocket = (): Rocket => ({
  x: between(0.15, 0.85) * innerWidth,
  y: innerHeight + 10,
  targetY: between(0.12, 0.45) * innerHeight,
  vx: between(-0.7, 0.7),
  vy: between(-12.6, -10.2),
  color: oneOf(palette)!,
});

function explode({ x, y, color }: Rocket): Particle[] {
  const length = Math.floor(between(44, 68));
  return Array.from({ length }, (_, index) => {
    // Even steps round the circle, each shifted a little so that the burst doesn't look like a
    // wheel.
    const angle = (2 * Math.PI * index) / length + between(-0.12, 0.12);
    const speed = between(1.5, 5.8);
    const [vx, vy] = [Math.cos(angle) * speed, Math.sin(angle) * speed];
    return { x, y, vx, vy, color, life: between(42, longestLife), size: between(1.8, 3.6) };
  });
}

/** Moves everything on by one frame and paints it. */
function step(pen: CanvasRenderingContext2D, sky: { rockets: Rocket[]; particles: Particle[] }) {
  const move = (spark: Spark, gravity: number, radius: number) => {
    spark.x += spark.vx;
    spark.y += spark.vy;
    spark.vy += gravity;
    pen.fillStyle = spark.color;
    pen.beginPath();
    pen.arc(spark.x, spark.y, radius, 0, 2 * Math.PI);
    pen.fill();
  };
  pen.clearRect(0, 0, pen.canvas.width, pen.canvas.height);
  if (Math.random() < 0.16) sky.rockets.push(newRocket());
  // The particles of the frame before left the pen half transparent.
  pen.globalAlpha = 1;
  sky.rockets = sky.rockets.filter((rocket) => {
    move(rocket, 0.04, 2.2);
    // The tail takes the colour that `move` has just set.
    pen.fillRect(rocket.x - 0.55, rocket.y, 1.1, 9);
    // Bursts at its target or when nearly out of speed. Leaving at -10.2 and losing 0.04 a frame,
    // a rocket is down to -0.3 after some 248 frames and 1300 pixels, so in a very tall window it
    // bursts lower. Its particles join before the filter below and move in this same frame.
    const rising = rocket.y > rocket.targetY && rocket.vy < -0.3;
    if (!rising) sky.particles.push(...explode(rocket));
    return rising;
  });
  sky.particles = sky.particles.filter((particle) => {
    particle.life -= 1;
    particle.vx *= 0.992;
    // A life of 36 paints at half strength. A canvas ignores a negative alpha and would keep the
    // last particle's, hence the floor of 0.
    pen.globalAlpha = Math.max(0, particle.life / longestLife);
    move(particle, 0.045, particle.size);
    return particle.life > 0;
  });
}

/**
 * Ends the latest show. Shared by all launches, so that two never run at once.
 */
let stop: (() => void) | undefined;

export function launchFireworks({ ms, words }: Celebration): void {
  stop?.();
  if (isStill()) return;
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d');
  if (!pen) return;
  Object.assign(canvas, { id: 'fireworksCanvas', className: 'active' });
  const message = newElement('div', 'fw-celebrate-msg show', words?.join('\n') ?? '');
  document.body.append(canvas, ...(words ? [message] : []));

  const sky = { rockets: [] as Rocket[], particles: [] as Particle[] };
  let frame = 0;
  const paint = () => {
    frame = requestAnimationFrame(paint);
    // Setting a canvas's size clears it and resets its pen, so it is done only when the window has
    // changed.
    if (canvas.width !== innerWidth || canvas.height !== innerHeight)
      Object.assign(canvas, { width: innerWidth, height: innerHeight });
    step(pen, sky);
  };
  paint();
  for (const wait of [0, 220, 440, 660, 880]) setTimeout(() => sky.rockets.push(newRocket()), wait);
  // A new launch calls the old `stop` first, which clears this timer, so it can't cut the next
  // show short.
  const end = setTimeout(() => stop?.(), ms);
  stop = () => {
    cancelAnimationFrame(frame);
    clearTimeout(end);
    canvas.remove();
    message.remove();
  };
}
