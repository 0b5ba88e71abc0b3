// One step of the climb. It knows no page, no clock and no chance but the world's own.
import { emit, spawnCreatures, spawnHazard, spawnPlatform, spawnRelic } from './spawn.ts';
import { difficulty, paradise, stageIndex, stageOf } from './stages.ts';
import { clamp, hop, W, type Platform, type Point, type World } from './world.ts';

/**
 * A hazard's type serves directly as its key here, so a new hazard type needs an entry too.
 */
const deaths = {
  spike: 'Cortado por laminas santas e nada pacientes',
  comet: 'Atingido por um cometa medievalmente injusto',
  bolt: 'Perfurado por uma flecha arcana',
  fall: 'Caiu da escada cosmica e voltou sem recibo',
};

const relicPrizes = {
  chalice: { points: 90, color: '#ffd66f' },
  rune: { points: 70, color: '#98f0ff' },
};

/**
 * The first cause stands. A second hit in the same step, or a fall after it, changes neither the
 * reason nor the sounds.
 */
function die(world: World, cause: keyof typeof deaths): void {
  if (world.deathReason) return;
  world.deathReason = deaths[cause];
  world.sounds.push('death');
}

/**
 * The stage is compared before and after, so whatever brings the points can open a new one: 980
 * plus a chalice's 90 gives 1070, with its sound and 28 creatures.
 */
function addScore(world: World, points: number): void {
  const before = stageIndex(world.score);
  world.score += points;
  if (stageIndex(world.score) === before) return;
  world.sounds.push('stage');
  spawnCreatures(world, 28);
}

function reward(world: World, points: number, { x, y }: Point, color: string): void {
  addScore(world, points);
  world.texts.push({ x, y: y - 24, text: `+${points}`, color, life: 1 });
}

function moveSphere({ player, dragging, score }: World): void {
  if (!dragging) player.vx *= 0.9;
  const wanted = player.x + player.vx;
  player.x = clamp(wanted, player.r, W - player.r);
  // `clamp` returns the same number inside the frame, so a difference means a wall was hit. The
  // sphere comes back with 35 in 100 of its speed: 10 becomes -3.5.
  if (player.x !== wanted) player.vx *= -0.35;

  // Gravity grows with difficulty, from 0.2788 at the start to at most 0.3485, so hops get lower
  // and shorter.
  player.vy += 0.272 + Math.min(0.0765, difficulty(score) * 0.0068);
  player.y += player.vy;
  if (player.blessed > 0) player.blessed--;
  player.trail.push({ x: player.x, y: player.y });
  player.trail = player.trail.slice(player.blessed ? -24 : -14);
}

/**
 * Needs `moveSphere` to have run, since `y - vy + r` is where the foot was before this step. With
 * a platform at 300, a foot going from 293 to 305 lands, even though it has passed the edge. A
 * rising sphere goes through, and a spike already catches 12 above its edge.
 */
function platformBelow({ player: { x, y, vy, r }, platforms }: World): Platform | undefined {
  if (vy <= 0) return undefined;
  return platforms.find(
    (platform) =>
      !platform.broken &&
      y - vy + r <= platform.y + 24 &&
      x >= platform.x - 7 &&
      x <= platform.x + platform.w + 7 &&
      y + r >= platform.y - (platform.type === 'spike' ? 12 : 0),
  );
}

function bounce(world: World, platform: Platform): void {
  const { player } = world;
  player.vy = platform.type === 'halo' ? -14.96 : hop;
  player.vx += 0.48 * platform.speed;
  world.sounds.push(platform.type === 'fragile' ? 'break' : 'jump');
  // Only the first bounce on a platform pays, so hopping on the spot earns nothing more.
  if (platform.bounced) return;
  platform.bounced = true;
  if (platform.type === 'fragile') {
    const middle = { x: platform.x + platform.w / 2, y: platform.y };
    // Marking it is enough: `platformBelow` skips broken platforms and `cull` drops them at the
    // end of the step.
    platform.broken = true;
    reward(world, 12, middle, '#cfa46a');
    emit(world, middle, '#8c5f34', 36, 1);
  } else {
    const foot = { x: player.x, y: platform.y };
    // Read before the reward, so a bounce that opens a new stage still shows the old stage's
    // colour.
    const { accent } = stageOf(world.score);
    reward(world, platform.type === 'halo' ? 18 : 8, foot, accent);
    emit(world, foot, accent, 14, 0.8);
  }
}

function flyRelics(world: World): void {
  const { player } = world;
  for (const relic of world.relics) {
    // Once set it stays set, so the relic flies on even if the sphere drops away again.
    relic.triggered ||= player.y - relic.baseY < 430;
    if (relic.triggered) relic.x += relic.vx;
    relic.y = relic.baseY + 22 * Math.sin(0.08 * world.tick + relic.phase);
    if (Math.hypot(player.x - relic.x, player.y - relic.y) >= 51) continue;
    const { points, color } = relicPrizes[relic.kind];
    // `cull` removes it in this same step, before it could be caught twice.
    relic.live = false;
    player.vy = -16.72;
    player.blessed = 80;
    world.sounds.push('relic');
    reward(world, points, relic, color);
    emit(world, relic, color, 70, 1.2);
  }
}

function flyHazards(world: World): void {
  const { player } = world;
  for (const hazard of world.hazards) {
    if (!hazard.triggered && player.y - hazard.baseY < 470) {
      hazard.triggered = true;
      world.sounds.push('hazard');
    }
    if (hazard.triggered) hazard.x += hazard.vx;
    // A box test: for a hazard 50 wide and a sphere of radius 15, the centres must be less than 40
    // apart sideways and 23 in height.
    const touches =
      Math.abs(player.x - hazard.x) < hazard.w / 2 + player.r &&
      Math.abs(player.y - hazard.y) < 8 + player.r;
    if (!touches) continue;
    emit(world, player, '#ff6070', 90, 1.4);
    die(world, hazard.type);
  }
}

function scroll(world: World): void {
  const { player, platforms, relics, hazards, particles, texts } = world;
  // The sphere does not stay above 46% of the height; the world moves down instead. With a height
  // of 800 the line is 368, so a sphere at 350 moves everything by 18.
  const rise = 0.46 * world.H - player.y;
  if (rise <= 0) return;
  for (const list of [[player], player.trail, platforms, relics, hazards, particles, texts]) {
    for (const thing of list) thing.y += rise;
  }
  // The relics' height is worked out anew from `baseY` in each step, so without this they would
  // jump back up.
  for (const flyer of [...relics, ...hazards]) flyer.baseY += rise;
  // Creatures move by only a third or so of the rise, which makes them look far away.
  for (const creature of world.creatures) creature.y += 0.35 * rise;
  world.lastPlatformY += rise;

  world.climbed += rise;
  addScore(world, Math.floor(world.climbed / 20));
  // The remainder is carried over: 15 left and a rise of 18 make 33, which is one point with 13
  // kept. Otherwise short rises would earn nothing.
  world.climbed %= 20;
  spawnRelic(world, world.lastPlatformY);
  spawnHazard(world, world.lastPlatformY);
}

function movePlatforms(world: World): void {
  const drifting = stageIndex(world.score) === paradise;
  for (const platform of world.platforms) {
    const wanted = platform.x + platform.speed;
    platform.x = clamp(wanted, 0, W - platform.w);
    if (platform.x !== wanted) platform.speed *= -1;
    if (drifting && platform.type === 'halo')
      platform.y += 0.6 * Math.sin(0.06 * (world.tick + platform.phase));
  }
  const d = difficulty(world.score);
  // Keeps platforms ready up to 230 above the frame. The gap is 127 to 187 at difficulty 1 and
  // shrinks to 86 to 122 at the hardest.
  while (world.lastPlatformY > -230) {
    world.lastPlatformY -= Math.max(86, 132 - 5 * d) + world.chance() * Math.max(36, 62 - 2 * d);
    spawnPlatform(world, world.lastPlatformY);
  }
}

function moveCreatures(world: World): void {
  // At sixty steps a second this brings a little more than one creature a second.
  if (world.chance() < 0.02) spawnCreatures(world, 1);
  for (const creature of world.creatures) {
    creature.x += creature.vx;
    creature.flap += 0.08;
  }
}

/**
 * The side margins must stay wider than the distance at which things are spawned, 80 for
 * creatures, 38 for relics and 70 for hazards, or they would vanish while they wait. Nothing is
 * dropped for being too high, since it may still scroll into view.
 */
function cull(world: World): void {
  const near = (aside: number, below: number) => (thing: Point) =>
    thing.x > -aside && thing.x < W + aside && thing.y < world.H + below;
  world.creatures = world.creatures.filter(near(130, 120));
  world.platforms = world.platforms.filter(({ broken, y }) => !broken && y < world.H + 120);
  world.relics = world.relics.filter(({ live }) => live).filter(near(160, 140));
  world.hazards = world.hazards.filter(near(190, 140));
}

export function ageEffects(world: World): void {
  for (const particle of world.particles) {
    particle.x += particle.vx;
    particle.y += particle.vy;
    particle.vy += 0.12;
    particle.vx *= 0.98;
    particle.life -= particle.decay;
    particle.angle += particle.spin;
  }
  for (const text of world.texts) {
    text.y -= 2.2;
    text.life -= 0.02;
  }
  world.particles = world.particles.filter(({ life }) => life > 0);
  world.texts = world.texts.filter(({ life }) => life > 0);
}

/**
 * The order counts: the sphere moves before the landing test, and the fall is tested after
 * scrolling. `sounds` is emptied at the start, so the caller must take them after each step. A
 * spike ends the step at once, while a hazard's hit lets the rest of it run.
 */
export function update(world: World): void {
  world.sounds = [];
  world.tick++;
  moveSphere(world);
  const platform = platformBelow(world);
  if (platform?.type === 'spike') {
    emit(world, world.player, '#ff4e5c', 80, 1.3);
    return die(world, 'spike');
  }
  if (platform) bounce(world, platform);
  flyRelics(world);
  flyHazards(world);
  scroll(world);
  movePlatforms(world);
  moveCreatures(world);
  cull(world);
  ageEffects(world);
  if (world.player.y > world.H + world.player.r) die(world, 'fall');
}
