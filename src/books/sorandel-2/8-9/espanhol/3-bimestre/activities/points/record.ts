import { defineActivity, type Common } from '#book/activities/activity.ts';

/** What her right answers have earned in a topic: it bears the topic's name. */
export const points = defineActivity<Common>({ type: 'points' });
