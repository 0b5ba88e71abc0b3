// The reading theme. The reader's preferences decide it when a book opens, and her choice in a book
// is a choice for all of them; the book keeps it under a key of its own too.
import { local } from '../../platform/store.ts';
import { applyPreferences, setPreferences, type BookTheme } from '../../frame/preferences.ts';
import { loadBookData, saveBookData } from '../memory.ts';
import type { ThemeOptions } from '../options.ts';
import { pageData } from '../page-data.ts';

export const { on, plain, key } = pageData<ThemeOptions>('theme-data');
const { documentElement: root, body } = document;
/** `data-theme` on the first says which theme is shown. */
export const [carrier, other] = on === 'root' ? [root, body] : [body, root];
const buttons = document.querySelectorAll<HTMLElement>('[data-choose-theme]');

/** The reader's own choice holds in all books. */
export const choose = (theme: string) =>
  setPreferences({ bookTheme: theme === plain ? 'default' : (theme as BookTheme) });

/** Shows a theme and keeps it. Other scripts call the plain one "default", whatever it is here. */
function setTheme(theme: string) {
  const chosen = theme === 'default' || theme === 'light' ? plain : theme;
  delete other.dataset.theme;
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
  button.addEventListener('click', () => choose(button.dataset.chooseTheme!));
}

// On a phone that knows no popover, the box behind "Aa" opens by a class.
if (!('popover' in HTMLElement.prototype)) {
  const box = document.getElementById('head-themes')!;
  document.addEventListener('click', ({ target }) => {
    const isButton = (target as Element).closest('[popovertarget]') !== null;
    const isOpen = isButton ? !box.matches('.open') : box.contains(target as Element);
    box.classList.toggle('open', isOpen);
  });
}

setTheme((key ? local.readText(key) : loadBookData<string>('theme')) || plain);
applyPreferences();
