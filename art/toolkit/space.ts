// A room with depth: flat faces in metres, seen by a camera that looks straight ahead (z grows away
// from it), each face coloured by the lights around it.
import { mix, under, type Rgb } from './palette.ts';
import { polygon, type Point } from './svg.ts';

export interface Spot extends Point {
  z: number;
}

export const at = (x: number, y: number, z: number): Spot => ({ x, y, z });

export interface Camera extends Spot {
  /** Size in drawing units of one metre at one metre's distance. */
  lens: number;
  /** Where on the drawing the camera points at. */
  centre: Point;
}

export interface Lamp extends Spot {
  glow: Rgb;
  /** Distance at which half of the light is left. */
  reach: number;
}

export interface Air {
  ambient: Rgb;
  /** Far things take on this colour; half of it is reached after `depth` metres. */
  haze: string;
  depth: number;
}

const nearest = 0.25;

export interface Space {
  project: (spot: Spot) => Point;
  /** Drawing units per metre at that distance. */
  scaleAt: (z: number) => number;
  /** A flat face, or nothing when it lies behind the camera. */
  face: (paint: string, ...corners: Spot[]) => string;
  /** The colour that a thing has at a place. */
  lit: (paint: string, spot: Spot) => string;
}

export function space(camera: Camera, lamps: Lamp[], air: Air): Space {
  const project = ({ x, y, z }: Spot): Point => {
    const scale = camera.lens / Math.max(nearest, z - camera.z);
    return {
      x: camera.centre.x + (x - camera.x) * scale,
      y: camera.centre.y - (y - camera.y) * scale,
    };
  };

  const lit = (paint: string, spot: Spot) => {
    const sum = [...air.ambient] as Rgb;
    for (const lamp of lamps) {
      const away = Math.hypot(lamp.x - spot.x, lamp.y - spot.y, lamp.z - spot.z) / lamp.reach;
      lamp.glow.forEach(
        (part, channel) => (sum[channel] = sum[channel]! + part / (1 + away * away)),
      );
    }
    const far = Math.max(0, spot.z - camera.z);
    // strong light saturates like an eye, it does not burn out
    const seen = sum.map((part) => 1.25 * (1 - Math.exp(-part))) as Rgb;
    return mix(under(paint, seen), air.haze, far / (far + air.depth));
  };

  /** Cuts off what lies behind the camera. */
  const visible = (corners: Spot[]) => {
    const wall = camera.z + nearest;
    return corners.flatMap((from, index) => {
      const to = corners[(index + 1) % corners.length]!;
      const kept = from.z >= wall ? [from] : [];
      if (from.z >= wall === to.z >= wall) return kept;
      const share = (wall - from.z) / (to.z - from.z);
      return [
        ...kept,
        at(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share, wall),
      ];
    });
  };

  return {
    project,
    lit,
    scaleAt: (z) => camera.lens / Math.max(nearest, z - camera.z),
    face(paint, ...corners) {
      const shown = visible(corners);
      if (shown.length < 3) return '';
      const middle = (axis: keyof Spot) =>
        shown.reduce((sum, spot) => sum + spot[axis], 0) / shown.length;
      const fill = lit(paint, at(middle('x'), middle('y'), middle('z')));
      // a hairline of the same colour closes the seams between faces
      return `<path d="${polygon(...shown.map(project))}" fill="${fill}" stroke="${fill}" stroke-width=".6"/>`;
    },
  };
}
