// The moving hall behind the landing. With animations off it is a picture.
import { getPreferences } from '../../frame/preferences.ts';

const reducedMotion = window.matchMedia('(prefers-reduced-motion: reduce)');
/** The film is upright; a wide window keeps its wide picture. */
const upright = window.matchMedia('(max-aspect-ratio: 1/1)');

export const areAppAnimationsEnabled = (): boolean =>
  getPreferences().animationsEnabled && !reducedMotion.matches;

/** The film comes after the pictures that the reader waits for, and not at all to a weak device. */
let filmMayLoad = false;

export function applyLandingMotionPreference(): void {
  const moves = areAppAnimationsEnabled();
  document.documentElement.classList.toggle('klv-home-static', !moves);
  const video = document.getElementById('bg-video') as HTMLVideoElement | null;
  if (!video) return;
  if (moves && filmMayLoad && upright.matches) {
    video.play().catch(() => {
      // The picture behind it stays.
    });
  } else {
    video.pause();
    video.classList.remove('is-ready');
  }
}

/** `uncovered` resolves when the loading screen gives way. */
export function prepareMotion(uncovered: Promise<unknown>): void {
  const isLite = document.documentElement.classList.contains('lite');
  if (!isLite || !getPreferences().animationsEnabled) {
    void uncovered.then(() => {
      filmMayLoad = true;
      applyLandingMotionPreference();
    });
  }
  const video = document.getElementById('bg-video');
  video?.addEventListener('playing', () => video.classList.add('is-ready'));
  reducedMotion.addEventListener('change', applyLandingMotionPreference);
  upright.addEventListener('change', applyLandingMotionPreference);
  // Browsers stop a film that is out of sight.
  document.addEventListener('visibilitychange', applyLandingMotionPreference);
  window.addEventListener('focus', applyLandingMotionPreference);
  window.addEventListener(
    'pageshow',
    ({ persisted }) => persisted && applyLandingMotionPreference(),
  );
}
