// The reading theme: chosen by the buttons, remembered on the device, and set from outside too by
// the reader's preferences, which call the plain theme "default".
import { local } from '../../platform/store.ts';
import { loadBookData, saveBookData } from '../memory.ts';
import type { ThemeOptions } from '../options.ts';
import { pageData } from '../page-data.ts';

const { on, plain, key } = pageData<ThemeOptions>('theme-data');
const carrier = on === 'root' ? document.documentElement : document.body;
const buttons = document.querySelectorAll<HTMLElement>('[data-choose-theme]');

function setTheme(theme: string) {
  const chosen = theme === 'default' || theme === 'light' ? plain : theme;
  if (chosen !== plain) carrier.dataset.theme = chosen;
  else if (on === 'root') carrier.dataset.theme = '';
  else delete carrier.dataset.theme;
  for (const button of buttons) {
    const isChosen = button.dataset.chooseTheme === chosen;
    button.classList.toggle('on', isChosen);
    button.setAttribute('aria-pressed', String(isChosen));
  }
  if (key) local.writeText(key, chosen);
  else saveBookData('theme', chosen);
}

globalThis.setTheme = setTheme;

for (const button of buttons) {
  button.addEventListener('click', () => setTheme(button.dataset.chooseTheme!));
}

setTheme((key ? local.readText(key) : loadBookData<string>('theme')) || plain);
