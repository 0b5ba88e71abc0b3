/*
 * Checks how stored preferences are cleaned on load, and how a change is saved and announced. The
 * module reads the storage and touches the document while it loads, so each test gets fresh stubs
 * first and imports the module only afterwards.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStorage } from '../../tests/help/memory-storage.ts';

const usual = {
  bgMusicEnabled: false,
  bgMusicVolume: 0.12,
  animationsEnabled: true,
  bookTheme: 'default',
};

beforeEach(() => {
  // Otherwise the next import would return the module already loaded, with the preferences of the
  // case before.
  vi.resetModules();
  vi.stubGlobal('localStorage', memoryStorage());
  // A path without `/livros/` keeps the book theme out of play, so the stubbed document needs no
  // attributes.
  vi.stubGlobal('location', { pathname: '/index.html' });
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('document', { documentElement: { classList: { toggle() {} } } });
});

test.each([
  ['nothing', null, {}],
  ['no JSON', '{', {}],
  ['an older name of a theme', '{"bookTheme":"LIGHT"}', {}],
  ['a theme in capitals', '{"bookTheme":"Dark"}', { bookTheme: 'dark' }],
  ['an unknown theme', '{"bookTheme":"sepia"}', {}],
  ['too loud', '{"bgMusicVolume":3}', { bgMusicVolume: 1 }],
  ['a volume as text', '{"bgMusicVolume":"0.5"}', { bgMusicVolume: 0.5 }],
  ['no number', '{"bgMusicVolume":"alto"}', {}],
  ['silence', '{"bgMusicVolume":null}', { bgMusicVolume: 0 }],
  ['switches as text', '{"bgMusicEnabled":"true","animationsEnabled":0}', {}],
])('stored preferences are put in order: %s', async (_, stored, read) => {
  if (stored) localStorage.setItem('klv-user-preferences', stored);
  const { getPreferences } = await import('./preferences.ts');
  expect(getPreferences()).toEqual({ ...usual, ...read });
});

test('a change keeps the rest, lasts, and reaches every listener', async () => {
  const { onPreferences, setPreferences } = await import('./preferences.ts');
  const heard = vi.fn();
  const stop = onPreferences(heard);
  window.addEventListener('klv-user-preferences-change', (event) =>
    heard((event as CustomEvent).detail),
  );
  setPreferences({ bgMusicVolume: 0.37 });
  stop();
  setPreferences({ bookTheme: 'dark' });
  const louder = { ...usual, bgMusicVolume: 0.37 };
  const dark = { ...louder, bookTheme: 'dark' };
  // The first change is heard twice, by the subscriber and through the window event; after `stop`
  // only the event brings the second.
  expect(heard.mock.calls).toEqual([[louder], [louder], [dark]]);
  expect(JSON.parse(localStorage.getItem('klv-user-preferences')!)).toEqual(dark);
});
