import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Each tap moves a material on: conventional, non-conventional, back. Nothing is right or wrong. */
export interface Materials extends Common {
  items: readonly { icon: string; text: string }[];
  /** Said once all have a place. */
  closing: string;
}

export const materials = defineActivity<Materials>({
  type: 'materials',
  instruction:
    'Convencional ou não? Toque uma vez, toque de novo, e o material muda de lado. Aqui não há resposta certa.',
  problems: ({ items }) => [tooFew('items', items), ...doubled(items.map(({ text }) => text))],
});
