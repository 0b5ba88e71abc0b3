import { defineActivity, type Common } from '#book/activities/activity.ts';

export type Layer = 'crowd' | 'tension' | 'water' | 'bell';

/** Four sounds that the device makes by itself, each with its slider. It is done once two sound together. */
export interface Mixer extends Common {
  layers: Readonly<Record<Layer, { icon: string; label: string }>>;
}

export const mixer = defineActivity<Mixer>({ type: 'mixer' });
