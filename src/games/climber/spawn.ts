// How things come into the world, and the world with which a run begins.
import { difficulty, paradise, stageIndex } from './stages.ts';
import { clamp, hop, W, type Platform, type Point, type World } from './world.ts';

/**
 * The caller's fields are spread last, so a given type or speed replaces the still stone's
 * defaults.
 */
function lay(world: World, platform: Point & Partial<Platform> & { w: number }): void {
  const still = { type: 'stone', speed: 0, bounced: false, broken: false } as const;
  world.platforms.push({ ...still, phase: world.chance() * 100, ...platform });
}

/**
 * One draw is held against bands laid end to end. At score 1000 the difficulty is about 1.38,
 * which gives spike below 0.115, fragile below 0.331, moving below 0.534 and stone above that.
 */
function pickType({ score, chance }: World): Platform['type'] {
  const [d, stage] = [difficulty(score), stageIndex(score)];
  const spike = Math.min(0.08 + 0.025 * d, stage === paradise ? 0.36 : 0.28);
  const fragile = Math.min(0.2 + 0.012 * d, 0.34);
  const moving = Math.min(0.14 + 0.045 * d, stage === paradise ? 0.66 : 0.5);
  const draw = chance();
  // Up to 130 points a draw in the spike band falls through to the next test and becomes fragile,
  // so early runs have more fragile platforms instead of blades.
  if (draw < spike && score > 130) return 'spike';
  if (draw < spike + fragile) return 'fragile';
  if (draw >= spike + fragile + moving || score <= 180) return 'stone';
  // The second draw is made only from stage 5 on, where 45 in 100 of the moving platforms become
  // halos.
  return stage >= 5 && chance() > 0.55 ? 'halo' : 'moving';
}

/** 1 for what comes from the left and goes right, -1 for the other way. */
const pickWay = ({ chance }: World) => (chance() < 0.5 ? 1 : -1);
/**
 * The start lies outside the edge that the thing moves away from: with a distance of 38, x is -38
 * for way 1 and 538 for way -1.
 */
const beside = (way: number, distance: number) => (way > 0 ? -distance : W + distance);

export function spawnPlatform(world: World, y: number, safe = false): void {
  const d = difficulty(world.score);
  const type = safe ? 'stone' : pickType(world);
  // At score 0 a stone is 89 wide and a fragile one 97. The narrowing stops at 54, when the
  // difficulty reaches 8.
  const w = type === 'spike' ? 58 : Math.max(54, 94 - 5 * d) + (type === 'fragile' ? 8 : 0);
  const x = world.chance() * (W - w);
  const speed = type === 'moving' || type === 'halo' ? pickWay(world) * (2.2 + 0.85 * d) : 0;
  lay(world, { x, y, w, type, speed });
  // Blades never stand alone: there is always a way past them.
  if (type !== 'spike') return;
  // The companion goes towards the roomier side: a blade at x 300 gets it at 165, one at 100 gets
  // it at 235. It lies 38 to 68 higher than the blade.
  const aside = clamp(x + (x > W / 2 ? -135 : 135), 18, W - 94);
  lay(world, { x: aside, y: y - 38 - world.chance() * 30, w: 86 });
}

/**
 * Below 2000 points a relic is a matter of luck and distance. From 2000 on, each band of 300
 * points can bring one, without a draw for whether it comes.
 */
export function spawnRelic(world: World, y: number): void {
  const { score, chance, relics } = world;
  if (score >= 2000) {
    const band = Math.floor((score - 2000) / 300);
    // While a relic is still about, the band is left unmarked, so its relic is put off to a later
    // call and is lost only if the score leaves the band first.
    if (band <= world.relicBand || relics.length) return;
    world.relicBand = band;
  } else {
    // At score 1000 the chance is 0.17 - 0.024 - 0.012, about 0.134 for each call, and relics must
    // lie at least 322.5 apart.
    const rarity = Math.max(0.025, 0.17 - score / 42000 - 0.012 * stageIndex(score));
    const gap = 260 + Math.min(360, score / 16);
    if (score < 80 || chance() > rarity) return;
    if (relics.some(({ baseY }) => Math.abs(baseY - y) < gap)) return;
  }
  const kind = chance() > 0.45 ? 'chalice' : 'rune';
  const way = pickWay(world);
  relics.push({
    kind,
    x: beside(way, 38),
    y: y - 110,
    baseY: y - 110,
    vx: way * (2.2 + 0.36 * difficulty(score)),
    phase: chance() * 100,
    live: true,
    triggered: false,
  });
}

export function spawnHazard(world: World, y: number): void {
  const { score, chance } = world;
  const band = Math.floor(score / 100);
  // One hazard at most for each hundred points: 250 is band 2. A score that leaps over a band
  // brings one hazard for the new band and none for the one it skipped.
  if (score < 200 || band <= world.hazardBand) return;
  world.hazardBand = band;
  const way = pickWay(world);
  world.hazards.push({
    x: beside(way, 70),
    y: y - 80 - chance() * 80,
    baseY: y - 80,
    vx: way * (4.4 + 0.8 * difficulty(score)),
    w: 44 + chance() * 16,
    type: stageIndex(score) >= 4 ? 'comet' : 'bolt',
    triggered: false,
  });
}

export function spawnCreatures(world: World, count: number): void {
  const { chance, H } = world;
  const s = stageIndex(world.score);
  for (let i = 0; i < count; i++) {
    const way = pickWay(world);
    world.creatures.push({
      x: beside(way, 80),
      y: chance() * 0.82 * H + 60,
      vx: way * (0.45 + chance() * 1.2 + 0.05 * s),
      s,
      size: 0.65 + chance() * 0.75,
      flap: chance() * 100,
    });
  }
}

/**
 * Sideways speed is even to both sides, but `vy` runs from -6 to 2 times the power, so most bits
 * fly up first. With a decay of 0.012 to 0.042 they last about 24 to 84 steps.
 */
export function emit(world: World, { x, y }: Point, color: string, count: number, power: number) {
  const { chance } = world;
  for (let i = 0; i < count; i++) {
    world.particles.push({
      x,
      y,
      vx: (chance() - 0.5) * 8 * power,
      vy: (chance() - 0.75) * 8 * power,
      size: 2 + chance() * 5,
      life: 1,
      decay: 0.012 + chance() * 0.03,
      color,
      angle: chance() * 2 * Math.PI,
      spin: (chance() - 0.5) * 0.3,
    });
  }
}

/**
 * All randomness here goes through `chance`, so the same sequence of numbers and the same height
 * build the same world. Adding or reordering a draw changes everything drawn after it.
 */
export function createWorld(H: number, chance: () => number): World {
  const star = () => ({ x: chance() * W, y: chance() * H, r: 0.5 + chance() * 1.6, a: chance() });
  const world: World = {
    H,
    chance,
    tick: 0,
    score: 0,
    climbed: 0,
    lastPlatformY: 0.64 * H,
    hazardBand: -1,
    relicBand: -1,
    dragging: false,
    deathReason: '',
    sounds: [],
    player: { x: W / 2, y: 0.52 * H, vx: 0, vy: hop, r: 15, trail: [], blessed: 0 },
    platforms: [],
    relics: [],
    hazards: [],
    creatures: [],
    particles: [],
    texts: [],
    stars: Array.from({ length: 90 }, star),
  };
  // The first platform is centred under the sphere, which starts higher up with a hop and comes
  // down on it.
  lay(world, { x: W / 2 - 50, y: world.lastPlatformY, w: 100 });
  // Fills the frame and one more frame height above it, in gaps of 118 to 174. Platforms in the
  // lower three quarters are plain stone, so a run does not open on blades.
  while (world.lastPlatformY > -H) {
    world.lastPlatformY -= 118 + chance() * 56;
    spawnPlatform(world, world.lastPlatformY, world.lastPlatformY > 0.25 * H);
  }
  spawnCreatures(world, 16);
  return world;
}
