/*
 * Offers one sample activity with all the rhythms, and a solve that plays a full game in the
 * browser by moving the page's clock by hand.
 */
import { button, type Solve } from '#book/activities/solving.ts';
import { danceBeat, type DanceBeat } from './record.ts';
import { rhythms } from './rhythms.ts';
import { beatLasts, beatsInAGame } from './rules.ts';

export const samples = [danceBeat('baile', { title: 'Baile de quatro ritmos', rhythms })];

/** The page's time stands still while she looks for the beat: a busy machine misses none. */
export const solve: Solve<DanceBeat> = async (card, { rhythms: [first] }, { press, slip }) => {
  const page = card.page();
  const { interval } = first!;
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await press(button(card, 'Iniciar'));
  for (let beat = 0; beat < beatsInAGame; beat += 1) {
    if (slip && beat === 0) {
      // Lets the first beat run out. The second has appeared meanwhile, so the loop goes on with
      // it, and the 19 hits left still make 475 points.
      await page.clock.runFor(beatLasts * interval);
      await card.getByText('Perdeu!').waitFor();
    } else {
      // A beat that was hit lingers while it fades, so the open class picks the next one due.
      await press(card.locator('.dance-beat.open').first());
      await page.clock.runFor(interval);
    }
  }
  // The loop ends one interval after the last press; this second one reaches the planned end of
  // the game.
  await page.clock.runFor(interval);
  await page.clock.resume();
  await card.getByText('MESTRE DA DANÇA!').waitFor();
};
