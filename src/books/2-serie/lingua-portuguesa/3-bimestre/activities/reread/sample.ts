/*
 * Supplies a sample card and the steps that complete it in a browser, following each passage and
 * returning before the next one.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { reread, type Reread } from './record.ts';

/**
 * The passage names a topic id and a heading that have to exist on the page where the sample is
 * shown, since the return button is placed only under a heading that was found.
 */
export const samples = [
  reread('amostra', { title: 'Para reler', passages: [['reread', 'Para reler']] }),
];

/**
 * Visiting every passage is what completes the card, so the loop skips none, and their order does
 * not matter.
 */
export const solve: Solve<Reread> = async (card, { passages }, { press }) => {
  for (const [, heading] of passages) {
    await press(button(card, heading));
    // The return button stands under the heading and not in the card, so it is sought in the whole
    // page. The name matches as a part of the label, which is why the arrow can be left out.
    // Pressing it also removes the button before the next round places it again.
    await press(card.page().getByRole('button', { name: 'Voltar às atividades' }));
  }
};
