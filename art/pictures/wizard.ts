// The wizard in his four moods, without a background.
import { sparks, wizard, type Mood } from '../props/wizard.ts';
import { modelled } from '../toolkit/light.ts';
import type { Studio } from '../toolkit/studio.ts';
import { moved } from '../toolkit/svg.ts';

/**
 * Takes the mood first and the studio later, so a picture can be listed before there is a studio.
 */
export const notice = (mood: Mood) => async (studio: Studio) => {
  const size = { width: 400, height: 420 };
  const figure = `<g ${modelled({ depth: 5, darkness: 0.45 })}>${moved(200, 366, wizard(mood))}</g>`;
  const painted = await studio.brush(
    { ...size, body: figure },
    { radii: [10, 5, 2.5, 1.3, 0.8], tolerance: 20, play: 0.4 },
  );
  // The sparks are added after the brush has run, so they stay crisp; they share the point 200,
  // 366 with the wizard to fit him.
  return { ...size, body: painted + (mood === 'merry' ? moved(200, 366, sparks()) : '') };
};
