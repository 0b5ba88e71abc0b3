/*
 * Drives the rules of the climb one `update` at a time, with no canvas, sound or page. The first
 * tests build a bare world, put the sphere and at most one thing by hand where a single step
 * brings them together, and read the outcome from the world itself. The later ones call the
 * spawners at chosen scores, and feed `startPace` with made-up frame times. Where a world is used
 * again within a test, the order of its calls is part of what is tested.
 */
import { expect, test } from 'vitest';
import { chance } from '../../../art/toolkit/svg.ts';
import { startPace } from './pace.ts';
import { createWorld, spawnHazard, spawnPlatform, spawnRelic } from './spawn.ts';
import { difficulty } from './stages.ts';
import { update } from './step.ts';
import type { Platform, World } from './world.ts';

/**
 * `chance(7)` stands where the game passes `Math.random`. The platforms made by `createWorld` are
 * dropped, so the sphere meets only what a test adds. It falls, since y grows downwards and `vy`
 * is positive.
 */
function emptyWorld(score = 0): World {
  const world = { ...createWorld(1000, chance(7)), score, platforms: [] };
  Object.assign(world.player, { x: 250, y: 680, vy: 6 });
  return world;
}

/** The sphere is one step above it. */
function over(type: Platform['type'], more: Partial<Platform> = {}): World {
  // The platform spans x from 200 to 300 with the sphere at 250, so its edges play no part.
  const world = emptyWorld();
  const rest = { speed: 0, bounced: false, broken: false, phase: 0 };
  world.platforms.push({ x: 200, y: 700, w: 100, type, ...rest, ...more });
  return world;
}

// A second landing on the same stone still throws the sphere up but pays nothing. A platform
// moving at 5 passes on a sideways speed of 2.4, with the sign of its own direction; only the
// fragile one is gone afterwards.
test.each([
  ['stone', {}, { points: 8, vy: -11.88, vx: 0, sound: 'jump', left: 1 }],
  ['stone', { bounced: true }, { points: 0, vy: -11.88, vx: 0, sound: 'jump', left: 1 }],
  ['moving', { speed: 5 }, { points: 8, vy: -11.88, vx: 2.4, sound: 'jump', left: 1 }],
  ['halo', { speed: -5 }, { points: 18, vy: -14.96, vx: -2.4, sound: 'jump', left: 1 }],
  ['fragile', {}, { points: 12, vy: -11.88, vx: 0, sound: 'break', left: 0 }],
] as const)('a landing on %s %o', (type, more, expected) => {
  const world = over(type, more);
  update(world);
  const { score: points, player, sounds, platforms } = world;
  const { vy, vx } = player;
  expect({ points, vy, vx, sound: sounds[0], left: platforms.length }).toEqual(expected);
});

// Blades and stone both lie at 712, so only the type decides: the blades kill, while the stone
// leaves the sphere falling.
test('blades cut from higher up than a stone carries, but not a rising sphere', () => {
  const [blades, stone, rising] = [
    over('spike', { y: 712 }),
    over('stone', { y: 712 }),
    over('spike', { y: 685 }),
  ];
  // These blades are nearer, at 685, so it is the upward speed alone that spares the sphere.
  rising.player.vy = -3;
  [blades, stone, rising].forEach(update);
  expect(blades.deathReason).toMatch(/^Cortado/);
  expect(stone.player.vy).toBeGreaterThan(0);
  expect(rising.deathReason).toBe('');
});

test('a run ends by a fall or an arrow; a relic throws the sphere into the next stage', () => {
  // The relic must pay 90 points, from 950 to 1040, and a stage begins in between; hence the
  // second sound.
  const [falling, shot, lucky] = [emptyWorld(), emptyWorld(), emptyWorld(950)];
  // Twenty units to the left of the sphere and six below it, near enough to touch within one step.
  const flyer = { x: 230, y: 686, baseY: 686, vx: 5, triggered: false };
  falling.player.y = 1010;
  shot.hazards.push({ ...flyer, w: 50, type: 'bolt' });
  lucky.relics.push({ ...flyer, kind: 'chalice', live: true, phase: 0 });
  [falling, shot, lucky].forEach(update);
  expect(falling.deathReason).toMatch(/^Caiu/);
  expect(shot.deathReason).toMatch(/^Perfurado/);
  expect(lucky).toMatchObject({
    score: 1040,
    sounds: ['relic', 'stage'],
    relics: [],
    player: { vy: -16.72, blessed: 80 },
  });
});

// Each step climbs 15 units, so three make 45: two points and 5 left over. The sphere is still at
// 460 after the step, so the climb shows in `climbed` and not in its y.
test('each twenty units climbed are a point, and the rest is carried over', () => {
  const world = emptyWorld();
  for (let i = 0; i < 3; i++) {
    Object.assign(world.player, { y: 460, vy: -15.28 });
    update(world);
  }
  expect([world.score, Math.round(world.climbed), world.player.y]).toEqual([2, 5, 460]);
});

test.each([
  [130, 'fragile stone'],
  [180, 'fragile spike stone'],
  [4999, 'fragile moving spike stone'],
  [5000, 'fragile halo moving spike stone'],
])('at %i points there are: %s; blades have a stone beside them', (score, types) => {
  // Three hundred draws give the rarer types room to turn up. Whatever follows a spike in the list
  // must be a stone at least 38 units higher than the spawn height 0.
  const world = emptyWorld(score);
  for (let i = 0; i < 300; i++) spawnPlatform(world, 0);
  const { platforms } = world;
  expect([...new Set(platforms.map(({ type }) => type))].sort().join(' ')).toBe(types);
  const companions = platforms.filter((_, place) => platforms[place - 1]?.type === 'spike');
  expect(companions.filter(({ type, y }) => type !== 'stone' || y > -38)).toEqual([]);
});

test('hazards and late relics come once in each band of points', () => {
  const world = emptyWorld();
  // The same world goes through all the scores in order, because it has to remember which bands
  // are used up. Each spawner is called twice, so a repeat within a band would show as a 2.
  const after = (score: number) => {
    Object.assign(world, { score, relics: [], hazards: [] });
    for (const spawn of [spawnHazard, spawnRelic, spawnHazard, spawnRelic]) spawn(world, -300);
    return [world.hazards.length, world.relics.length].join();
  };
  // 2099 still belongs to the band of 2000 and gives nothing; 2100 opens a new one for hazards but
  // not yet for relics.
  expect([79, 2000, 2099, 2100, 3500].map(after)).toEqual(['0,0', '1,1', '0,0', '1,0', '1,1']);
  expect([5999, 6000].map((score) => difficulty(score).toFixed(2))).toEqual(['3.31', '5.11']);
});

test.each([30, 60, 90, 120, 144])('a screen of %i Hz takes sixty steps a second', (rate) => {
  const stepsDue = startPace();
  // The first call gives a step of its own, so it is kept out of the sum.
  stepsDue(0);
  // Browsers round the frames' times to the millisecond.
  const steps = Array.from({ length: 10 * rate }, (_, i) =>
    stepsDue(Math.round(((i + 1) * 1000) / rate)),
  );
  expect(steps.reduce((sum, count) => sum + count)).toBe(600);
  if (rate === 60) expect(new Set(steps)).toEqual(new Set([1]));
  // Fifty seconds have passed since the last frame, which would be 3000 steps; the cap leaves
  // four.
  expect(stepsDue(60_000)).toBe(4);
});
