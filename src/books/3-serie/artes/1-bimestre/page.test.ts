/*
 * Opens the finished book page in a browser, plays one matching game and one memory game, and
 * reads what the mascot says after each. The expected sentences are the ones written in pieces.ts
 * with their placeholders filled in, so rewording them there breaks this test. The empty type
 * import leaves nothing at run time and is there for the types it brings along, such as that of
 * the global goTo.
 */
import { expect, test } from 'vitest';
import type {} from '#book/page/navigation.ts';
import { useBrowser, visit } from '#tests/help/browser.ts';

// Called at module level, before the test is declared, so that the browser help is in place when
// visit runs.
useBrowser();

// Both games run on the same page, one after the other, and the mascot has a single message
// element. Each check therefore has to come straight after its own game, before the next one
// writes over the text.
test('Prof. Velmo counts pairs and not tries, and has more praise for a quick memory', async () => {
  const page = await visit('/livros/3-serie/artes/1-bimestre.html');
  // A locator is looked up again at each use, so this one constant serves both checks and reads
  // the text of that moment.
  const says = page.locator('#velmo-msg');
  // The function given to evaluate runs inside the page and cannot see variables of the test,
  // which is why the card's id travels as a separate argument.
  const open = (card: string) => page.evaluate((id) => globalThis.goTo!(id), card);

  await open('match-matchGame01');
  // The event is sent straight to the element, without the checks for visibility and position that
  // a normal Playwright click makes, so layout and animation do not hold the game up.
  const touch = (end: string) =>
    page.locator(`#match-matchGame01 [data-end="${end}"]`).dispatchEvent('click');
  // Five tries for the same left item: 1-1, 1-2, 1-3 and 1-1 again are misses, and only 1-0 is its
  // pair. A counter of tries would say 5 here, and a counter of pairs says 1.
  for (const right of ['1-1', '1-2', '1-3', '1-1', '1-0']) {
    // The left item is touched again in every round, so that each try is a complete one, left
    // first and then right, as the game's instruction asks.
    await touch('0-0');
    await touch(right);
  }
  // The 1 is the single pair found and the 4 is the number of pairs in the game, so the four
  // misses have left no trace in the count.
  expect(await says.textContent()).toBe('Correto! Par encontrado! 1/4 🎉');

  await open('memory-memGrid04');
  // Plays a perfect game: for each id from p-0 to p-5 it takes both twin cards and clicks them one
  // after the other. Six pairs are found in six attempts, with no miss. The clicks are awaited in
  // turn because two cards make one attempt, and mixing pairs would turn some attempts into
  // misses.
  for (let pair = 0; pair < 6; pair += 1)
    for (const card of await page.locator(`#memory-memGrid04 [data-pair-id="p-${pair}"]`).all())
      await card.dispatchEvent('click');
  // Of the two closing lines that deck gives the mascot, this is the one on the 75 row. The
  // plainer “Bem jogado!” sits on the 0 row, so the check also shows that a game without misses
  // reaches the higher praise.
  expect(await says.textContent()).toBe('Você encontrou todos os pares! Jogador incrível! 🏆');
});
