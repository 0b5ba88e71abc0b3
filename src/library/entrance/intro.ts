// The film that opens the library's doors for a student, once in a tab.
import { rememberIntro } from '../../frame/intro-seen.ts';
import { pause } from '../../platform/pause.ts';
import { applyLandingMotionPreference, areAppAnimationsEnabled } from '../settings/motion.ts';

/** Longest wait for a film that never becomes playable. */
const patience = 10_000;
const fade = 820;

const happens = (target: EventTarget, event: string) =>
  new Promise((resolve) => target.addEventListener(event, resolve, { once: true }));

/**
 * Resolves when the doors are open: the film has ended, was skipped, or can't be shown.
 * It begins as soon as nothing covers it any more.
 */
export async function playIntro(uncovered: Promise<unknown>): Promise<void> {
  const screen = document.getElementById('screen-intro');
  const video = document.getElementById('intro-video') as HTMLVideoElement | null;
  if (screen && video && areAppAnimationsEnabled()) {
    screen.classList.remove('hidden');
    await film(video, uncovered);
    screen.style.opacity = '0';
    await pause(fade);
    screen.classList.add('hidden');
    video.pause();
    applyLandingMotionPreference();
  }
  rememberIntro();
}

async function film(video: HTMLVideoElement, uncovered: Promise<unknown>): Promise<void> {
  const skip = document.getElementById('intro-skip')!;
  const over = Promise.race(
    [happens(video, 'ended'), happens(video, 'error'), happens(skip, 'click')].map((end) =>
      end.then(() => 'over'),
    ),
  );
  const playable = happens(video, 'canplay');
  video.src = 'assets/gif/intro-mobile.mp4';
  video.load();
  await uncovered;
  skip.focus({ preventScroll: true });
  if ((await Promise.race([playable, over, pause(patience)])) instanceof Event) {
    try {
      await video.play();
    } catch {
      // Without a touch on the page most browsers play a film only in silence.
      video.muted = true;
      await video.play().catch(() => skip.click());
    }
    await over;
  }
}

/** Ends the film at once, when one plays. */
export const skipIntro = (): void => document.getElementById('intro-skip')?.click();
