// One popup for every spoken word of the page, also for those that are drawn later.
import { newElement } from '../../frame/parts.ts';
import { prepareSpeech, setSpeechRate, speakText, stopSpeech } from '../../platform/speech.ts';
import { hear } from '../events.ts';
import { helpLines, placePopup } from './rules.ts';

const popup = document.getElementById('espPopup')!;
const headword = document.getElementById('epWord')!;
const lines = document.getElementById('epOptions')!;
const listen = document.getElementById('epAudioBtn')!;
const speakAfterMs = 150;

/**
 * The word whose popup is open; null means closed, and place and close then do nothing.
 */
let current: HTMLElement | null = null;
let waiting = 0;

/**
 * Reads the popup's headword, so the timer and the button say the same thing.
 */
function speak() {
  void speakText(headword.textContent, headword.lang, (state) =>
    listen.classList.toggle('playing', state === 'playing'),
  );
}

function place() {
  if (!current) return;
  const { left, top } = placePopup(
    current.getBoundingClientRect(),
    { width: popup.offsetWidth, height: popup.offsetHeight },
    { width: document.documentElement.clientWidth, height: innerHeight },
  );
  // The word is measured from the window's edge and the popup is placed on the page, so the
  // scrolled distance is added.
  popup.style.left = `${left + scrollX}px`;
  popup.style.top = `${top + scrollY}px`;
}

function open(word: HTMLElement) {
  current = word;
  headword.textContent = word.dataset.esp!.trim();
  lines.replaceChildren(
    ...helpLines(word.dataset.pt ?? '').map((text, at) =>
      newElement('p', at === 0 ? 'ep-opt-item ep-opt-primary' : 'ep-opt-item', text),
    ),
  );
  popup.hidden = false;
  // Only after the popup is shown: while hidden it measures 0 by 0 and would be placed wrongly.
  place();
  // A second word opened within 150 ms cancels the first, which is then never spoken.
  clearTimeout(waiting);
  waiting = window.setTimeout(speak, speakAfterMs);
}

function close() {
  // Runs on each click beside a word. With no popup open it must leave at once, or it would stop
  // speech begun elsewhere.
  if (!current) return;
  // Before hiding, because focus inside a hidden element is lost; it goes back to the word without
  // scrolling the page.
  if (popup.contains(document.activeElement)) current.focus({ preventScroll: true });
  current = null;
  popup.hidden = true;
  clearTimeout(waiting);
  stopSpeech();
}

const wordAt = (target: EventTarget | null) =>
  target instanceof Element ? target.closest<HTMLElement>('[data-esp]') : null;

// Before the page's own handlers: closing must not silence what the same touch begins to say.
document.addEventListener(
  'click',
  ({ target }) => {
    // The popup's own buttons have their listeners; without this line a click on them would first
    // close it.
    if (popup.contains(target as Node)) return;
    const word = wordAt(target);
    if (word?.dataset.esp?.trim()) open(word);
    else close();
  },
  true,
);

document.addEventListener('keydown', (event) => {
  if (event.key === 'Escape') return close();
  const word = wordAt(event.target);
  if (!word || (event.key !== 'Enter' && event.key !== ' ')) return;
  // Otherwise the space bar would scroll the page as well.
  event.preventDefault();
  open(word);
});

listen.addEventListener('click', speak);
document.getElementById('epCloseBtn')!.addEventListener('click', close);
window.addEventListener('resize', place);
// The open word may lie in the panel that has just been hidden.
hear('book:tab', close);
setSpeechRate(Number(popup.dataset.rate));
prepareSpeech();
