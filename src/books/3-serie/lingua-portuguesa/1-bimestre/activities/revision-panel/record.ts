import { defineActivity, type Common } from '#book/activities/activity.ts';

/** She says how sure she feels in each part of the bimester, and reads what to do about it. */
export const revisionPanel = defineActivity<Common>({ type: 'revision-panel' });
