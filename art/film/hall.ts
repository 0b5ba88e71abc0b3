// The two films of the great hall: its calm evening behind the landing, and the way in.
import { tallScene, wideScene } from '../pictures/splash.ts';
import { flames, vignette } from '../props/flames.ts';
import { gate, gateZ } from '../props/gate.ts';
import { hall, hallSpace, type HallView } from '../props/hall.ts';
import { colour } from '../toolkit/palette.ts';
import { at } from '../toolkit/space.ts';
import type { Studio } from '../toolkit/studio.ts';
import { r } from '../toolkit/svg.ts';
import { dust, firelight, pouring, smoke } from './air.ts';
import { easeInOut, type Film } from './film.ts';

type Scene = Awaited<ReturnType<typeof tallScene>>;

/** The picture behind the landing, alive. The flames burn forwards and then back, unnoticed. */
function evening({ view, wick, room, stacks }: Scene, turn: number, seconds: number): string {
  // Climbs from 1 to its peak at half time and returns: with 10 seconds, 1, 23, 1. The flames need
  // not repeat by themselves for the loop to close. With `seconds` at 0 the moment stays 1.
  const moment = 1 + 2.2 * seconds * (1 - Math.abs(1 - 2 * turn));
  return (
    room +
    firelight(view, moment) +
    flames(view, moment) +
    dust(view, turn) +
    stacks +
    smoke(wick.x, wick.y, 0.16 * view.height, turn) +
    vignette(view.width, view.height, 0.7)
  );
}

export async function eveningInTheHall(studio: Studio): Promise<Film> {
  const scene = await tallScene(studio);
  const seconds = 10;
  return {
    width: scene.view.width,
    height: scene.view.height,
    pixels: 720,
    seconds,
    rate: 24,
    frame: (time) => evening(scene, time / seconds, seconds),
  };
}

const entering =
  (paint: (studio: Studio) => Promise<Scene>, pixels: number, from: number) =>
  async (studio: Studio): Promise<Film> => {
    // Painted once, outside `frame`; the frames share this scene and only the camera, the gate and
    // the light are worked out anew.
    const scene = await paint(studio);
    const { width, height, camera } = scene.view;
    const seconds = 5.8;

    const frame = (time: number) => {
      const open = easeInOut(0.5, 3.3, time);
      const way = easeInOut(0.2, 5.3, time);
      // At `way` 1 the camera stands exactly where the scene's own does. The painted evening fades
      // in over this view, so the two must agree by 5.3 seconds or the hall would show double.
      const view: HallView = {
        width,
        height,
        camera: {
          ...camera,
          y: 1.9 + (camera.y - 1.9) * way,
          z: from + (camera.z - from) * way,
        },
      };
      // From 5.3 seconds on the evening covers everything beneath it, at `turn` 0 and moment 1.
      // Those are also the values of the first frame of `eveningInTheHall`, so the tall film ends
      // on the picture with which that one starts.
      const arrived = easeInOut(4.3, 5.3, time);
      const sill = hallSpace(view).face(
        '#9c8672',
        at(-4, 0, gateZ - 0.1),
        at(4, 0, gateZ - 0.1),
        at(4, 0, -4.9),
        at(-4, 0, -4.9),
      );
      const moment = 1 + 2.2 * time;
      // Full until the camera reaches z -12, half at -9 and gone from -6, so the glare fades as
      // the viewer comes in. Both starting points lie before -12.
      const outside = 1 - easeInOut(-12, -6, view.camera.z);
      // Painted from back to front. The hall is left out while the gate is shut, up to 0.5
      // seconds, and the dark sheet on top lifts during the first 0.7.
      return (
        (open > 0
          ? hall(view) +
            sill +
            firelight(view, moment) +
            flames(view, moment) +
            dust(view, time / 9)
          : '') +
        gate(view, open, moment) +
        pouring(view, open, gateZ, easeInOut(0.5, 2, time) * outside) +
        vignette(width, height, 0.7) +
        (arrived > 0 ? `<g opacity="${r(arrived)}">${evening(scene, 0, 0)}</g>` : '') +
        `<rect width="${width}" height="${height}" fill="${colour('wood-950')}" opacity="${r(1 - easeInOut(0, 0.7, time))}"/>`
      );
    };
    return { width, height, pixels, seconds, rate: 30, frame };
  };

/**
 * The last number is the z where the camera starts; the wide film begins further back.
 */
export const theWayIn = entering(tallScene, 592, -14.5);
export const theWideWayIn = entering(wideScene, 1280, -19);
