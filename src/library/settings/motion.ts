// The moving hall behind the landing. With animations off it is a picture; out of sight, or left
// alone, it stands still.
import { watchAttention } from '../../frame/attention.ts';
import { isContentScreenVisible } from '../../frame/navigation.ts';
import { frontWindow, frontWindowEvent } from '../../frame/overlay.ts';
import { getPreferences, isStill } from '../../frame/preferences.ts';

const reducedMotion = window.matchMedia('(prefers-reduced-motion: reduce)');
/** The film is upright; a wide window keeps its wide picture. */
const upright = window.matchMedia('(max-aspect-ratio: 1/1)');

export const areAppAnimationsEnabled = (): boolean => !isStill();

/** The film comes after the pictures that the reader waits for, and not at all to a weak device. */
let filmMayLoad = false;

const restAfter = 30_000;
let attended = true;

const isWatched = () =>
  attended &&
  !document.hidden &&
  !frontWindow() &&
  !isContentScreenVisible() &&
  !document.querySelector('#screen-intro:not(.hidden)');

export function applyLandingMotionPreference(): void {
  const moves = areAppAnimationsEnabled();
  document.documentElement.classList.toggle('klv-home-static', !moves);
  const watched = isWatched();
  document.querySelector('.hall')?.classList.toggle('resting', !watched);
  const video = document.getElementById('bg-video') as HTMLVideoElement | null;
  if (!video) return;
  const hasFilm = moves && filmMayLoad && upright.matches;
  if (hasFilm && watched) {
    video.play().catch(() => {
      // The picture behind it stays.
    });
  } else {
    video.pause();
    if (!hasFilm) video.classList.remove('is-ready');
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
  watchAttention(restAfter, (busy) => {
    attended = busy;
    applyLandingMotionPreference();
  });
  window.addEventListener(frontWindowEvent, applyLandingMotionPreference);
  window.addEventListener('klv-app-navigation-change', applyLandingMotionPreference);
  document.addEventListener('visibilitychange', applyLandingMotionPreference);
  window.addEventListener('focus', applyLandingMotionPreference);
  window.addEventListener(
    'pageshow',
    ({ persisted }) => persisted && applyLandingMotionPreference(),
  );
}
