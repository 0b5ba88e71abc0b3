// The user's preferences (music, motion, reading theme), kept on the device and applied to every
// page that loads this module.
import { local } from '../platform/store.ts';
import './preferences.css';

export type BookTheme = 'default' | 'reading' | 'dark';

export interface UserPreferences {
  bgMusicEnabled: boolean;
  /** 0 to 1 */
  bgMusicVolume: number;
  animationsEnabled: boolean;
  bookTheme: BookTheme;
}

type Listener = (preferences: UserPreferences) => void;

const storageKey = 'klv-user-preferences';
const eventName = 'klv-user-preferences-change';
const defaults: UserPreferences = {
  bgMusicEnabled: false,
  bgMusicVolume: 0.12,
  animationsEnabled: true,
  bookTheme: 'default',
};

/**
 * Makes a complete set out of anything: what is no object counts as empty, and each field falls
 * back by itself. Only a real `true` turns the music on and only a real `false` stops the
 * animations. The volume passes through `Number`: "0.5" gives 0.5, 3 is cut to 1, null becomes 0,
 * and "alto" gives the default 0.12.
 */
export function normalizePreferences(value: unknown): UserPreferences {
  const given: Partial<Record<keyof UserPreferences, unknown>> =
    value && typeof value === 'object' ? value : {};
  const volume = 'bgMusicVolume' in given ? Number(given.bgMusicVolume) : NaN;
  const theme = String(given.bookTheme || 'default').toLowerCase();
  return {
    bgMusicEnabled: given.bgMusicEnabled === true,
    bgMusicVolume: Number.isFinite(volume)
      ? Math.min(1, Math.max(0, volume))
      : defaults.bgMusicVolume,
    animationsEnabled: given.animationsEnabled !== false,
    bookTheme: theme === 'reading' || theme === 'dark' ? theme : 'default',
  };
}

let current = normalizePreferences(local.readJson(storageKey));
let listeners: Listener[] = [];

/**
 * A copy, so that no caller can change the module's own state past `setPreferences`.
 */
export const getPreferences = (): UserPreferences => ({ ...current });

/**
 * Stores and applies the change before anyone hears of it, so a listener that asks
 * `getPreferences` already gets the new values.
 */
export function setPreferences(change: Partial<UserPreferences> = {}): UserPreferences {
  current = normalizePreferences({ ...current, ...change });
  local.writeJson(storageKey, current);
  applyPreferences();
  const announced = getPreferences();
  // Runs over a copy: a listener added during the round waits for the next change.
  for (const listener of [...listeners]) {
    try {
      listener(announced);
    } catch (error) {
      reportError(error);
    }
  }
  window.dispatchEvent(new CustomEvent(eventName, { detail: announced }));
  return getPreferences();
}

/** Whether she wants a page where nothing moves by itself. */
export const isStill = (): boolean =>
  !current.animationsEnabled || matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Hears every change. Returns the way to stop listening. */
export function onPreferences(listener: Listener): () => void {
  if (typeof listener !== 'function') return () => {};
  listeners.push(listener);
  return () => {
    // Removes every entry of this function: subscribed twice, it is gone after one stop.
    listeners = listeners.filter((known) => known !== listener);
  };
}

export function applyPreferences(): void {
  document.documentElement.classList.toggle('klv-reduce-motion', !current.animationsEnabled);
  if (location.pathname.includes('/livros/')) applyBookTheme(current.bookTheme);
}

/** A book knows its own names for the themes and its buttons; it offers them as `setTheme`. */
function applyBookTheme(theme: BookTheme): void {
  // If the book's own `setTheme` throws, the error is reported and the attributes below are set
  // instead.
  try {
    if (globalThis.setTheme) {
      globalThis.setTheme(theme);
      return;
    }
  } catch (error) {
    reportError(error);
  }
  // The body is still null when this runs from the head, hence the optional calls.
  for (const element of [document.documentElement, document.body]) {
    if (theme === 'default') element?.removeAttribute('data-theme');
    else element?.setAttribute('data-theme', theme);
  }
}

const service = {
  defaults: { ...defaults },
  eventName,
  storageKey,
  get: getPreferences,
  set: setPreferences,
  subscribe: onPreferences,
  normalize: normalizePreferences,
  apply: applyPreferences,
};

declare global {
  var KLVUserPreferences: typeof service | undefined;
  /** Offered by book pages: shows and remembers one of the reading themes. */
  var setTheme: ((theme: string) => void) | undefined;
}

// A service that is already there stays.
globalThis.KLVUserPreferences ??= service;
applyPreferences();
// The body and the book's `setTheme` may not exist yet, so the preferences are applied once more
// when the document is parsed.
if (document.readyState === 'loading') {
  document.addEventListener('DOMContentLoaded', applyPreferences, { once: true });
}
