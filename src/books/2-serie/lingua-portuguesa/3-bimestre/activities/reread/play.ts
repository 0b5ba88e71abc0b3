/*
 * Lets a reader jump from a card to an earlier passage and return to the card. A click looks up
 * the heading inside its topic, sets the one shared return button under it, moves the page there
 * and reports progress to the host. The button is created once for the whole page and moved from
 * passage to passage, so it leads back to whichever card was used last. Navigation goes through
 * the global goTo, called only if it exists.
 */
import { wake } from '#book/activities/wake.ts';
import '#book/page/navigation.ts';

/** Stands at the passage that she is reading again, and leads back to where she came from. */
const back = Object.assign(document.createElement('button'), {
  type: 'button',
  className: 'reread-back',
  textContent: '↩ Voltar às atividades',
});

wake('reread', (card, _record, host) => {
  // The position in this list becomes part of a heading's id further down, so it follows the order
  // of the buttons in the card.
  const passages = [...card.querySelectorAll<HTMLElement>('.reread-passage')];
  for (const [at, button] of passages.entries())
    button.addEventListener('click', () => {
      // Both values come from the button's data-topic and data-heading attributes.
      const { topic, heading } = button.dataset;
      // The heading is compared as text instead of being put into the selector, so quotes or
      // punctuation in it need no escaping. The match is exact: a different capital or an extra
      // space finds nothing. The first of two equal headings in a topic wins.
      const place = [...document.querySelectorAll(`#${topic} h3`)].find(
        ({ textContent }) => textContent === heading,
      );
      if (place) {
        // goTo needs an id to aim at. A heading that has one keeps it, so existing links to it
        // still work; otherwise the card's id and the position are joined, so the second passage
        // of a card “x” gets “x-1”.
        place.id ||= `${card.id}-${at}`;
        // Inserting a node that is already in the page moves it, so an earlier passage loses the
        // button when a later one gains it.
        place.after(back);
        // Assigning onclick replaces the previous handler. With addEventListener, the shared
        // button would pile up one return per visit and run them all, including those to other
        // cards.
        back.onclick = () => {
          back.remove();
          globalThis.goTo?.(card.id);
        };
      }
      // Without a matching heading, the reader still lands at the start of the topic, whose id is
      // the fallback.
      globalThis.goTo?.(place?.id ?? topic!);

      // The mark must be set before the check below, or the click on the last unread passage would
      // still count it as unseen. Pressing the same passage twice changes nothing.
      button.classList.add('seen');
      const done = passages.every(({ classList }) => classList.contains('seen'));
      // There is nothing to get right or wrong, so the score stays at 0 of 0 and only completion
      // counts. With three passages, the first two report done as false and the third as true.
      host.progress({ done, score: 0, total: 0 });
    });
});
