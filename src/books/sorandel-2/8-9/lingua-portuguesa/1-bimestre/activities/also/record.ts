import { defineActivity, type Common } from '#book/activities/activity.ts';

/** Says which other topic the quiz below asks about, and leads there. */
export interface Also extends Common {
  /** The topic's id. */
  to: string;
}

export const also = defineActivity<Also>({ type: 'also', printed: true });
