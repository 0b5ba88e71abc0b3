import { defineActivity, tooFew, type Common } from '#book/activities/activity.ts';

/** Figures that count up once, when she first sees them. */
export interface Counter extends Common {
  figures: readonly {
    to: number;
    suffix?: string;
    /** What is counted. */
    text: string;
    /** Who counted it, and when. */
    source: string;
  }[];
}

export const counter = defineActivity<Counter>({
  type: 'counter',
  printed: true,
  problems: ({ figures }) => [tooFew('figures', figures, 1)],
});
