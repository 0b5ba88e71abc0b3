/*
 * Supplies a sample activity and the script that plays it to the end in a browser. The script
 * places each material with one press, sends the first one through the full cycle, and finishes by
 * waiting for the closing text. It relies on the labels and button order that play.ts draws.
 */
import type { Solve } from '#book/activities/solving.ts';
import { materials, type Materials } from './record.ts';

export const samples = [
  materials('mesa', {
    title: 'Na mesa da oficina',
    items: [
      { icon: '✏️', text: 'Lápis' },
      { icon: '🧵', text: 'Linha' },
      { icon: '🍂', text: 'Folha seca' },
    ],
    closing: 'Tudo no lugar.',
  }),
];

/** Each stands on one side; the first goes once around. */
export const solve: Solve<Materials> = async (card, { items, closing }, { press }) => {
  // The child selector keeps to the material buttons directly inside the list, in the order of
  // items, so nth(at) is the button for item at.
  const buttons = card.locator('.materials > button');
  // Presses run one after another, each awaited. Afterwards each index is 1, so all materials
  // stand at "convencional".
  for (const at of items.keys()) await press(buttons.nth(at));
  // The first button starts at index 1, so three presses show indexes 2, 0 and 1. This order has
  // to follow the table of places in play.ts.
  for (const label of ['não convencional', 'sem lugar', 'convencional']) {
    await press(buttons.first());
    // The exact match matters: "convencional" is also part of "não convencional", so a loose match
    // could accept the wrong label.
    await buttons.first().getByText(label, { exact: true }).waitFor();
  }
  // The closing text disappeared while the first material was at "sem lugar" and returns with the
  // last press, so this wait also checks that the activity can be completed a second time.
  await card.getByText(closing).waitFor();
};
