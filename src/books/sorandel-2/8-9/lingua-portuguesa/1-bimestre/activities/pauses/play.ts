/*
 * Puts a word's `data-sign` after it on a click, Enter or Space, or after all words at once
 * through `.pause-all`. These ways meet in `show`, which skips words already shown, so no word
 * gets two signs, and which reveals the verdict with the last one.
 */
import { wake } from '#book/activities/wake.ts';

wake('pauses', (card, _record, host) => {
  const words = Array.from(card.querySelectorAll<HTMLElement>('.pause'));
  const closing = card.querySelector<HTMLElement>('.act-verdict')!;
  const isShown = (word: HTMLElement) => word.classList.contains('shown');

  function show(...chosen: HTMLElement[]) {
    for (const word of chosen.filter((one) => !isShown(one))) {
      word.classList.add('shown');
      const sign = document.createElement('span');
      sign.className = 'pause-sign';
      sign.textContent = word.dataset.sign!;
      word.after(sign);
    }
    const done = words.every(isShown);
    closing.hidden = !done;
    host.progress({ done, score: 0, total: 0 });
  }

  for (const word of words) {
    word.addEventListener('click', () => show(word));
    word.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      // Space would otherwise scroll the page.
      event.preventDefault();
      show(word);
    });
  }
  card.querySelector('.pause-all')!.addEventListener('click', () => show(...words));
});
