// Every picture file under public/assets/, with its drawing and how it is packed.
import type { Packing, Studio } from '../toolkit/studio.ts';
import type { Picture } from '../toolkit/svg.ts';
import { firstGrade } from './journey.ts';

export interface Entry extends Packing {
  draw: (studio: Studio) => Promise<Picture>;
}

export const pictures: Record<string, Entry> = {
  'images/1-serie-home.webp': { draw: firstGrade, width: 800 },
};
