// Each stage's sky and scenery.
import { paradise, stageIndex, stages } from '../stages.ts';
import { W, type World } from '../world.ts';
import { drawCreature, drawFossil } from './creatures.ts';
import { fill, forgetStamps, glow, oval, shaded, stamp, stampAt, stroke, type Pen } from './pen.ts';

const times = (count: number) => Array.from({ length: count }, (_, i) => i);

/**
 * A stamp's pen starts in the middle of its picture, so the sky first moves back to the corner and
 * can then count from 0,0 at the top left.
 */
function paintSky(pen: Pen, stage: number, H: number): void {
  const [top, middle, bottom] = stages[stage]!.sky;
  const whole = `M0 0H${W}V${H}H0z`;
  pen.translate(-W / 2, -H / 2);
  fill(
    pen,
    shaded(pen.createLinearGradient(0, 0, 0, H), [0, top], [0.55, middle], [1, bottom]),
    whole,
  );
  // Triangles 28 wide on the lower edge, between 90 and 162 high; the remainder by `W` brings
  // those past the right edge back in.
  const rock = (i: number) => `M${(38 * i) % W} ${H}h28l-14 ${-90 - 18 * (i % 5)}z`;
  if (stage === 0) fill(pen, 'rgba(111,75,45,0.28)', ...times(18).map(rock));
  if (stage < 5) return;
  // Both circles of the light lie on the middle line but at different heights, which pulls the
  // shine downwards.
  const [inner, outer] = stage === paradise ? [150, 170] : [40, 90];
  const light = shaded(
    pen.createRadialGradient(W / 2, inner, 20, W / 2, outer, 320),
    [0, 'rgba(255,255,255,0.7)'],
    [0.38, 'rgba(255,215,105,0.22)'],
    [1, 'rgba(255,215,105,0)'],
  );
  fill(pen, light, whole);
}

function drawStars(pen: Pen, { stars, tick, H }: World, stage: number): void {
  const slide = tick * (stage >= 4 ? 0.06 : 0.025);
  pen.fillStyle = stage === paradise ? '#fff8c9' : '#fff';
  for (const { x, y, r, a } of stars) {
    // The opacity swings between 0.25 and 0.8, and `a` shifts each star's phase so that they don't
    // all twinkle together.
    pen.globalAlpha = 0.25 + 0.55 * Math.abs(Math.sin(0.025 * tick + 10 * a));
    // At this size a square passes for a disc, and costs far less.
    pen.fillRect(x - r, ((y + slide) % H) - r, 1.7 * r, 1.7 * r);
  }
  // The stars go straight onto the frame's pen, so their opacity would otherwise stay on for
  // whatever is painted next.
  pen.globalAlpha = 1;
}

function underground(pen: Pen, { tick, H }: World): void {
  for (const i of times(7)) {
    // The picture is 88 wide and jumps from W + 45 to -45, so it is wholly out of sight when it
    // wraps.
    const x = ((92 * i + 0.05 * tick) % (W + 90)) - 45;
    stampAt(pen, x, H - 80 - 130 * (i % 3), 'fossil', [88, 30], (own) =>
      drawFossil(own, 0.8, 0.22),
    );
  }
}

const waveLength = 180;

/** A wave longer than the screen, so that it can slide across. */
function paintWave(pen: Pen): void {
  // The crest of 8 and half the line's width make 9.5, which just fits the stamp's half height of
  // 10; a higher wave would be cut off.
  const wave = new Path2D();
  for (let x = -W; x <= W; x += 10) wave.lineTo(x, 8 * Math.sin((2 * Math.PI * x) / waveLength));
  stroke(pen, 'rgba(160,235,255,0.35)', 3, wave);
}

function waves(pen: Pen, { tick, H }: World): void {
  // The shift starts again after one full wave, where the picture looks the same, so the jump
  // can't be seen. At the far left the stamp ends at 1.5 W - 180, which covers the screen as long
  // as `W` is at least 360.
  const x = W / 2 - ((1.14 * tick) % waveLength);
  for (let y = 0.18 * H; y < H; y += 72) stampAt(pen, x, y, 'wave', [2 * W, 20], paintWave);
}

function clouds(pen: Pen, { tick }: World): void {
  for (const i of times(8)) {
    const [x, y] = [((95 * i + 0.18 * tick) % (W + 160)) - 80, 110 + 115 * (i % 5)];
    stampAt(pen, x, y, 'cloud', [166, 40], (own) =>
      fill(own, 'rgba(255,255,255,0.38)', oval(0, 0, 58, 18), oval(38, 5, 44, 14)),
    );
  }
}

const planetList = [
  { x: 80, y: 150, r: 34, color: '#cf795c' },
  { x: 390, y: 310, r: 48, color: '#6088d8' },
  { x: 260, y: 590, r: 25, color: '#d5b56a' },
];

/**
 * A planet's stamp is named by its colour alone: two of one colour but different radius would
 * share the first one's picture.
 */
function planets(pen: Pen, { tick, H }: World): void {
  for (const { x, y, r, color } of planetList) {
    stampAt(
      pen,
      x,
      ((y + 0.04 * tick) % (H + 80)) - 40,
      `planet ${color}`,
      [2 * r + 60, 2 * r + 60],
      (own) => {
        glow(own, color, 20);
        fill(own, color, oval(0, 0, r));
        // Without this the shade painted over the disc would cast the glow a second time.
        glow(own, color, 0);
        // Centred up and to the left, so the lower right side lies in the dark.
        const night = own.createRadialGradient(-r / 2, -r / 2, r / 2, -r / 2, -r / 2, 1.8 * r);
        fill(own, shaded(night, [0, '#06071600'], [1, '#060716b0']), oval(0, 0, r));
      },
    );
  }
}

function drawDivineFigure(pen: Pen, { tick }: World): void {
  stampAt(pen, W / 2, 120 + 8 * Math.sin(0.018 * tick), 'divine', [370, 370], (own) => {
    const halo = shaded(
      own.createRadialGradient(0, 0, 20, 0, 0, 185),
      [0, 'rgba(255,255,255,0.9)'],
      [0.35, 'rgba(255,226,111,0.48)'],
      [1, 'rgba(255,226,111,0)'],
    );
    const robe = 'M0 -8C52 38 50 128 0 150C-50 128 -52 38 0 -8';
    fill(own, halo, oval(0, 0, 185));
    glow(own, '#e0a92e', 14);
    fill(own, 'rgba(255,255,255,0.86)', oval(0, -34, 24), robe);
    stroke(own, '#f3c24a', 4, oval(0, -67, 42, 13));
  });
}

/**
 * By stage index. The stages with null have only the stars of `drawStars`, sky and creatures.
 */
const scenery = [underground, waves, clouds, null, planets, null, drawDivineFigure];

let sky = '';

export function drawBackground(pen: Pen, world: World): void {
  const { H } = world;
  const stage = stageIndex(world.score);
  // Platform stamps are named by type and width but painted in the stage's colours. Forgetting all
  // stamps when the stage or the height changes is what gives the slabs their new colours, so this
  // must run before anything of the new stage is stamped.
  if (sky !== `sky ${stage} ${H}`) forgetStamps();
  sky = `sky ${stage} ${H}`;
  // As large as the canvas: it paints over the last frame, which nothing else clears.
  stamp(pen, sky, [W, H], (own) => paintSky(own, stage, H), W / 2, H / 2);
  if (stage >= 3) drawStars(pen, world, stage);
  scenery[stage]?.(pen, world);
  for (const creature of world.creatures) drawCreature(pen, creature);
}
