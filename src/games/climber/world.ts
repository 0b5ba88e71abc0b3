// What the climb is made of. Lengths are five-hundredths of the frame's width, `y` grows downward,
// and time is counted in steps, sixty to the second.

export const W = 500;

export interface Point {
  x: number;
  y: number;
}

export interface Sphere extends Point {
  vx: number;
  vy: number;
  r: number;
  trail: Point[];
  /** Steps left of a relic's blessing. */
  blessed: number;
}

/** Its point is its top left corner. */
export interface Platform extends Point {
  w: number;
  type: 'stone' | 'moving' | 'fragile' | 'spike' | 'halo';
  speed: number;
  bounced: boolean;
  broken: boolean;
  phase: number;
}

/** It waits beside the screen until the sphere comes near its line, then flies across. */
export interface Flyer extends Point {
  baseY: number;
  vx: number;
  triggered: boolean;
}

export interface Relic extends Flyer {
  kind: 'chalice' | 'rune';
  live: boolean;
  phase: number;
}

export interface Hazard extends Flyer {
  w: number;
  type: 'comet' | 'bolt';
}

/** Scenery: it never touches the sphere. */
export interface Creature extends Point {
  vx: number;
  /** The stage in which it appeared. */
  s: number;
  size: number;
  flap: number;
}

export interface Particle extends Point {
  vx: number;
  vy: number;
  size: number;
  life: number;
  decay: number;
  color: string;
  angle: number;
  spin: number;
}

export interface FloatingText extends Point {
  text: string;
  color: string;
  life: number;
}

export interface Star extends Point {
  r: number;
  a: number;
}

export type Effect = 'jump' | 'break' | 'relic' | 'hazard' | 'death' | 'stage';

export interface World {
  H: number;
  /** From 0 to 1. */
  chance: () => number;
  tick: number;
  score: number;
  /** Scrolled distance not yet turned into points. */
  climbed: number;
  lastPlatformY: number;
  hazardBand: number;
  relicBand: number;
  /** While she steers, the sphere loses no sideways speed. */
  dragging: boolean;
  /** Empty while the run lasts. */
  deathReason: string;
  /** What the latest step gave to hear. */
  sounds: Effect[];
  player: Sphere;
  platforms: Platform[];
  relics: Relic[];
  hazards: Hazard[];
  creatures: Creature[];
  particles: Particle[];
  texts: FloatingText[];
  stars: Star[];
}

export const hop = -11.88;

export const clamp = (value: number, least: number, most: number): number =>
  Math.min(most, Math.max(least, value));
