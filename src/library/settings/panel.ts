// The settings panel shows the stored preferences and changes them. Whoever changes them, the page
// follows at once.
import {
  getPreferences,
  normalizePreferences,
  onPreferences,
  setPreferences,
  type BookTheme,
} from '../../frame/preferences.ts';
import { closeWindow, isWindowOpen, openWindow } from '../../frame/overlay.ts';
import { applyLandingMotionPreference, prepareMotion } from './motion.ts';
import { applyBgMusicPreference, prepareMusic, syncQuickMusicButton } from './music.ts';

const overlay = 'settings-overlay';
const themeButtons = () => document.querySelectorAll<HTMLElement>('.settings-theme-btn');
const control = <T extends HTMLElement = HTMLElement>(id: string) =>
  document.getElementById(id) as T | null;

/**
 * Sets the look and the state told to screen readers together, so the two can't drift apart. A
 * control the page lacks is skipped.
 */
function press(button: HTMLElement | null, on: boolean): void {
  button?.classList.toggle('on', on);
  button?.setAttribute('aria-pressed', String(on));
}

function syncSettingsPanel(): void {
  const { bgMusicEnabled, bgMusicVolume, animationsEnabled, bookTheme } = getPreferences();
  press(control('pref-bg-music-toggle'), bgMusicEnabled);
  press(control('pref-animations-toggle'), animationsEnabled);
  // The volume is stored as a fraction and shown as a whole percentage. Rounding hides
  // floating-point remainders: 0.29 * 100 gives 28.999999999999996, shown as 29.
  const percent = String(Math.round(bgMusicVolume * 100));
  const slider = control<HTMLInputElement>('pref-bg-music-volume');
  if (slider) slider.value = percent;
  slider?.style.setProperty('--filled', `${percent}%`);
  slider?.setAttribute('aria-valuenow', percent);
  const shown = control('pref-bg-music-volume-value');
  if (shown) shown.textContent = `${percent}%`;
  for (const button of themeButtons()) press(button, button.dataset.themeChoice === bookTheme);
}

export const isSettingsPanelOpen = (): boolean => isWindowOpen(overlay);

export function openSettingsPanel(): void {
  // The controls take the stored values before the window shows; the update section is not waited
  // for.
  syncSettingsPanel();
  void window.syncSettingsUpdateSection?.();
  openWindow(overlay);
}

export const closeSettingsPanel = (): void => closeWindow(overlay);

/**
 * Stores what normalizePreferences makes of an empty object, so no default values are repeated
 * here.
 */
export const resetSettingsPanel = () => setPreferences(normalizePreferences({}));

function bindSettingsPanelControls(): void {
  const toggle = (id: string, preference: 'bgMusicEnabled' | 'animationsEnabled') =>
    control(id)?.addEventListener('click', () =>
      setPreferences({ [preference]: !getPreferences()[preference] }),
    );
  toggle('pref-bg-music-toggle', 'bgMusicEnabled');
  toggle('pref-animations-toggle', 'animationsEnabled');
  // Follows the slider while it is being dragged; position 35 is stored as 0.35.
  control<HTMLInputElement>('pref-bg-music-volume')?.addEventListener('input', (event) =>
    setPreferences({ bgMusicVolume: (event.target as HTMLInputElement).valueAsNumber / 100 }),
  );
  for (const button of themeButtons()) {
    button.addEventListener('click', () =>
      setPreferences({ bookTheme: button.dataset.themeChoice as BookTheme }),
    );
  }
  control('settings-reset')?.addEventListener('click', resetSettingsPanel);
}

/**
 * Runs once at the start and again as the onPreferences listener, so it must bear repeating: music
 * that already plays goes on undisturbed.
 */
function applyAll(): void {
  applyBgMusicPreference();
  applyLandingMotionPreference();
  syncQuickMusicButton();
  syncSettingsPanel();
}

/** The console's link "?openSettings=1" leads straight to the panel. */
function openWhenAsked(): void {
  const address = new URL(location.href);
  if (address.searchParams.get('openSettings') !== '1') return;
  // The parameter goes before the panel opens, so a reload doesn't open it again. Replacing the
  // history entry adds no step to the way back, and other parameters stay.
  address.searchParams.delete('openSettings');
  history.replaceState(null, '', address);
  openSettingsPanel();
}

export function prepareSettings(uncovered: Promise<unknown>): void {
  prepareMusic();
  prepareMotion(uncovered);
  bindSettingsPanelControls();
  onPreferences(applyAll);
  // The first call brings the page in line with what is already stored, without waiting for a
  // change.
  applyAll();
  void uncovered.then(openWhenAsked);
}
