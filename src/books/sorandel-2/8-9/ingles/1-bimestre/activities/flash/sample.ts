/*
 * Gives the game one example record and a scripted player that takes it to its end. The player
 * reads each asked word from the page, answers it rightly once and wrongly three times, and moves
 * the page's clock by hand between turns.
 */
import { shownAsWrong, type Solve } from '#book/activities/solving.ts';
import { flash, type Flash } from './record.ts';

/**
 * Five words are one more than a turn can show: the asked word is joined by three of the other
 * four.
 */
export const samples = [
  flash('rio', {
    title: 'Três vidas à beira do rio',
    voiceLang: 'en-US',
    words: { river: 'rio', boat: 'barco', rain: 'chuva', bridge: 'ponte', fish: 'peixe' },
  }),
];

/** It ends with the third miss. The page's time stands still between the answers. */
export const solve: Solve<Flash> = async (card, _record, { press }) => {
  const page = card.page();
  // The clock can only be paused at a time still ahead, and the page's time runs on while this
  // call is under way. The extra second leaves room for that.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  const word = card.locator('.flash-word > b');
  // One hit and then three misses: 10 points, and the lives run out exactly at the last answer.
  for (const hits of [true, false, false, false]) {
    // Words come in random order, so the question is read from the page on each turn.
    const asked = await word.innerText();
    // The options carry the asked word itself in data-option, so no translation has to be looked
    // up.
    const right = card.locator(`[data-option="${asked}"]`);
    const wrong = card.locator(`[data-option]:not([data-option="${asked}"])`).first();
    await press(hits ? right : wrong);
    // Looked for before the clock moves, since the next turn takes the marks away.
    if (!hits) await shownAsWrong(card);
    // The same length as pauseMs in play.ts. A shorter run would leave the answered turn on
    // screen, and the next press would be ignored.
    await page.clock.runFor(1300);
  }
  await page.clock.resume();
  // One hit times ten points. The text belongs to the end screen, so it also shows that the third
  // miss ended the game.
  await card.getByText('pontuação final: 10').waitFor();
};
