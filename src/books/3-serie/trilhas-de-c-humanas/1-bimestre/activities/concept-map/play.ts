/*
 * Shows the one text that belongs to the chosen part of the map, hides the others and brings it
 * into view.
 */
import { oneByOne } from '#book/activities/one-by-one.ts';
import { wake } from '#book/activities/wake.ts';

wake('concept-map', (card, _record, host) => {
  const details = card.querySelectorAll<HTMLElement>('.concept-details > div');
  oneByOne(host, Array.from(card.querySelectorAll('.concept-map > button')), (chosen) => {
    // Buttons and texts are paired by position alone, so both must stand in the card in the same
    // order and number: choosing button 2 shows text 2 and hides every other one.
    details.forEach((detail, at) => (detail.hidden = at !== chosen));
    // This has to follow the line above, since a hidden element has no box to scroll to. With
    // 'nearest' the page stays still when the text is already in view.
    details[chosen]!.scrollIntoView({ block: 'nearest' });
  });
});
