// Whether the film that opens the library's doors has played in this tab. The teacher is spared it.
import { session } from '../platform/store.ts';

const seenKey = 'klv-nav';

export const isIntroSeen = (): boolean => session.readText(seenKey) !== null;
export const rememberIntro = (): boolean => session.writeText(seenKey, '1');
export const forgetIntro = (): void => session.remove(seenKey);
