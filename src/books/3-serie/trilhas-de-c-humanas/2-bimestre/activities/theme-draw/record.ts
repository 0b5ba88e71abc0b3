import { defineActivity, doubled, tooFew, type Common } from '#book/activities/activity.ts';

/** Draws a group's theme. Each draw is a new one: the same theme can come twice. */
export interface ThemeDraw extends Common {
  themes: readonly {
    emoji: string;
    name: string;
    /** Which interests or sources suit it, in one sentence. */
    tip: string;
  }[];
}

export const themeDraw = defineActivity<ThemeDraw>({
  type: 'theme-draw',
  problems: ({ themes }) => [tooFew('themes', themes), ...doubled(themes.map(({ name }) => name))],
});
