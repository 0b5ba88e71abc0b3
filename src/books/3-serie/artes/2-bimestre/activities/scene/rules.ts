// What the places on the floor say about a scene.
import type { Scene, TokenKind } from './record.ts';

/** In per cent of the floor, from its left and from its top. */
export interface Place {
  x: number;
  y: number;
}

export interface Placed extends Place {
  kind: TokenKind;
}

interface Reading {
  sentences: (keyof Scene['reading'])[];
  /** The actor and the spectator who are closest to each other. */
  closest: readonly [Place, Place];
}

/** In radians: seen from the actor, an audience wider than this is all around. */
const widest = 2.2;

export const distance = (one: Place, other: Place) => Math.hypot(one.x - other.x, one.y - other.y);

/** The angle in which somebody at `middle` has all of them before her. */
function angleOf(places: readonly Place[], middle: Place): number {
  const angles = places
    .map(({ x, y }) => Math.atan2(y - middle.y, x - middle.x))
    .sort((one, other) => one - other);
  const gaps = angles.map((angle, at) => (angles[at + 1] ?? angles[0]! + 2 * Math.PI) - angle);
  return 2 * Math.PI - Math.max(...gaps);
}

/** Nothing can be read without an actor and an audience. */
export function readingOf(tokens: readonly Placed[]): Reading | undefined {
  const [actors, audience, things] = (['ator', 'publico', 'objeto'] as const).map((kind) =>
    tokens.filter((token) => token.kind === kind),
  ) as [Placed[], Placed[], Placed[]];
  const [closest] = actors
    .flatMap((actor) => audience.map((spectator) => [actor, spectator] as const))
    .sort((one, other) => distance(...one) - distance(...other));
  if (!closest) return undefined;

  const apart = distance(...closest);
  const sentences: Reading['sentences'] = [apart < 18 ? 'near' : apart < 40 ? 'middle' : 'far'];
  const isOneSided = angleOf(audience, actors[0]!) <= widest;
  // Two who face each other are neither on one side nor all around.
  if (isOneSided && audience.length > 1) sentences.push('oneSide');
  if (!isOneSided && audience.length > 2) sentences.push('around');
  sentences.push(things.length ? 'things' : 'noThings');
  return { sentences, closest };
}
