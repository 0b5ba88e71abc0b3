import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Layers that she switches on and off, and how rich the whole becomes. It is done with one layer on. */
export interface Layers extends Common {
  /** `label` says more than the switch's short name. */
  layers: readonly { icon: string; name: string; label: string }[];
}

export const layers = defineActivity<Layers>({
  type: 'layers',
  problems: ({ layers }) => [tooFew('layers', layers), ...doubled(layers.map(({ name }) => name))],
});
