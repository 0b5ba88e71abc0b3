// The landing and the shelf share one window; one of them is in front.
import { removeExtraActivityBadges } from './assignments/badges.ts';
import {
  clearContentNavigationUrl,
  isContentScreenVisible,
  notifyAppNavigationChange,
} from '../frame/navigation.ts';
import { closeModal } from './shelf/book-modal.ts';

const landing = () => document.getElementById('screen-landing');
const content = () => document.getElementById('screen-content');

const isShown = (screen: HTMLElement | null) => !!screen && screen.style.display !== 'none';
export const isLandingScreenVisible = (): boolean => isShown(landing());
export { isContentScreenVisible };

/** The shelf is in front, and not on its way out. */
export const isShelfOpen = (): boolean => document.body.classList.contains('shelf-open');

/** On the next frame, so that the browser has painted the start of the fade. */
function fadeIn(screen: HTMLElement, seconds: number): void {
  screen.style.opacity = '0';
  requestAnimationFrame(() => {
    screen.style.transition = `opacity ${seconds}s ease`;
    screen.style.opacity = '1';
  });
}

function settle(screen: HTMLElement): void {
  screen.style.transition = '';
  screen.style.opacity = '';
}

/** The end of a fade back to the landing; a shelf that opens meanwhile calls it off. */
let returning: ReturnType<typeof setTimeout> | undefined;

/** Where the keyboard was before the shelf opened. */
let opener: Element | null = null;

/** Puts the shelf in front of the landing. */
export function showContentScreen(): void {
  const [from, to] = [landing(), content()];
  if (!from || !to) return;
  clearTimeout(returning);
  if (from.contains(document.activeElement)) opener = document.activeElement;
  from.style.display = 'none';
  to.style.display = 'block';
  document.body.classList.add('shelf-open');
  to.scrollTop = 0;
  fadeIn(to, 0.4);
}

function hideContentScreen(): void {
  const screen = content();
  if (!screen) return;
  screen.scrollTop = 0;
  screen.style.display = 'none';
  document.body.classList.remove('shelf-open');
  settle(screen);
}

/** Shows the landing at once, whatever was in front. */
export function ensureLandingVisible(): void {
  const screen = landing();
  if (!screen || !content()) return;
  clearTimeout(returning);
  closeModal();
  removeExtraActivityBadges();
  hideContentScreen();
  screen.style.display = 'flex';
  screen.style.opacity = '1';
  notifyAppNavigationChange('home');
}

/**
 * From the shelf to the landing. Without the flag it steps back in the browser's history, whose
 * guard then calls it again with the flag.
 */
export function goBack(skipHistoryBack = false): void {
  if (!skipHistoryBack && isContentScreenVisible()) {
    try {
      history.back();
      return;
    } catch {
      // No history to step in: close the shelf here.
    }
  }
  closeModal();
  clearContentNavigationUrl();
  window.hidePwaMsg?.();
  removeExtraActivityBadges();
  const [to, from] = [landing(), content()];
  if (!to || !from) return;
  document.body.classList.remove('shelf-open');
  from.style.transition = 'opacity 0.25s ease';
  from.style.opacity = '0';
  clearTimeout(returning);
  returning = setTimeout(() => {
    hideContentScreen();
    to.style.display = 'flex';
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    fadeIn(to, 0.3);
    setTimeout(() => settle(to), 320);
    notifyAppNavigationChange('home');
  }, 240);
}
