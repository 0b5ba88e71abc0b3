import { pageData } from '../page-data.ts';
import type { EffectOptions } from './options.ts';

/** An iPad calls itself a Mac, but it can be touched. */
const isIos =
  /iPad|iPhone|iPod/.test(navigator.userAgent) ||
  (navigator.platform === 'MacIntel' && navigator.maxTouchPoints > 1);

const { options } = pageData<{ options: EffectOptions }>('effects-data');

/** Whether the book moves nothing here: some do without it on Apple's phones. */
export const isSpared = isIos && options.stillOnIos === true;
