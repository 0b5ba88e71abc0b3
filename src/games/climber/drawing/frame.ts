// Paints one frame from the world, and changes nothing in it.
import { stageOf } from '../stages.ts';
import type { Sphere, World } from '../world.ts';
import { drawBackground } from './background.ts';
import { at, fill, glow, oval, shaded, stamp, stroke, type Pen } from './pen.ts';
import { drawHazards, drawPlatforms, drawRelics } from './things.ts';

function drawEffects(pen: Pen, { particles, texts }: World): void {
  for (const { x, y, size, angle, color, life } of particles) {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    // Replaces the whole transform instead of adding to it, so the sparks need no save and
    // restore; the reset after the loop brings the texts back to plain coordinates.
    pen.setTransform(cos, sin, -sin, cos, x, y);
    pen.globalAlpha = life;
    pen.fillStyle = color;
    pen.fillRect(-size / 2, -size / 2, size, size);
  }
  pen.resetTransform();
  pen.font = 'bold 24px Georgia, serif';
  pen.textAlign = 'center';
  pen.textBaseline = 'middle';
  pen.strokeStyle = '#000';
  pen.lineWidth = 4;
  for (const { x, y, text, color, life } of texts) {
    pen.globalAlpha = life;
    pen.fillStyle = color;
    pen.strokeText(text, x, y);
    pen.fillText(text, x, y);
  }
  pen.globalAlpha = 1;
}

function drawTrail(pen: Pen, { x, y, trail, blessed }: Sphere): void {
  if (trail.length < 2) return;
  const oldest = trail[0]!;
  const path = new Path2D();
  path.moveTo(oldest.x, oldest.y);
  // Each point only bends the curve, which passes through the middles between neighbours and so
  // has no corners. With two points the loop does nothing and a straight line is left.
  for (let i = 1; i < trail.length - 1; i++) {
    const [point, next] = [trail[i]!, trail[i + 1]!];
    path.quadraticCurveTo(point.x, point.y, (point.x + next.x) / 2, (point.y + next.y) / 2);
  }
  path.lineTo(x, y);
  const color = blessed ? '255,231,130' : '106,190,255';
  const fading = shaded(
    pen.createLinearGradient(oldest.x, oldest.y, x, y),
    [0, `rgba(${color},0)`],
    [1, `rgba(${color},0.58)`],
  );
  stroke(pen, fading, blessed ? 42 : 26, path);
}

function drawPlayer(pen: Pen, { player, tick, score }: World): void {
  const { x, y, vy, r, blessed } = player;
  // On the blessed sphere the stage's accent gives way to gold.
  const { light, blur, body, rim } = blessed
    ? { light: '#ffdf72', blur: 42, body: '#fff2ae', rim: '#d7a330' }
    : { light: stageOf(score).accent, blur: 28, body: '#a4e5ff', rim: '#3369d6' };
  drawTrail(pen, player);
  at(pen, x, y, () => {
    // At a `vy` of -14.96 the sphere is 0.82 wide and 1.18 high. From a speed of 20 on, it gets no
    // narrower.
    const stretch = 0.012 * Math.abs(vy);
    pen.scale(Math.max(0.76, 1 - stretch), 1 + stretch);
    // Only the light names the stamp, though body and rim differ too, so no stage's accent may
    // equal the blessed light.
    stamp(pen, `sphere ${light}`, [130, 130], (own) => {
      const ball = own.createRadialGradient(-5, -5, 2, 0, 0, r);
      glow(own, light, blur);
      fill(own, shaded(ball, [0, '#fff'], [0.48, body], [1, rim]), oval(0, 0, r));
    });
    // The ring breathes between 18.5 and 21.5, so it is drawn anew instead of stamped.
    stroke(pen, 'rgba(255,255,255,0.72)', 2, oval(0, 0, 20 + 1.5 * Math.sin(0.1 * tick)));
  });
}

export function draw(pen: Pen, world: World): void {
  // Set in every frame, because resizing a canvas resets its pen. The pens of the stamps keep
  // their own defaults.
  pen.lineCap = pen.lineJoin = 'round';
  // First, as it covers the last frame and throws out the stamps of a past stage before the
  // platforms ask for theirs.
  drawBackground(pen, world);
  drawPlatforms(pen, world);
  drawRelics(pen, world);
  drawHazards(pen, world);
  drawEffects(pen, world);
  drawPlayer(pen, world);
}
