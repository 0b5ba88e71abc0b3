/*
 * Drives the built book page in a browser at phone size and checks that the first topic's
 * curiosity box can be worked by keyboard alone, both while it shrinks and after.
 */
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from '#tests/help/browser.ts';

// Runs at module level, ahead of the test, because the test relies on a browser being there when
// it calls `visit`.
useBrowser();

/**
 * A path without a host, so the server address is left to `visit`. It follows the book's source
 * folder, with `livros` in place of `src/books` and `.html` at the end.
 */
const book = '/livros/1-serie/trilhas-de-linguagens/1-bimestre.html';

// The first Enter is sent to the box's button, which the locator focuses before pressing. The
// second goes through `page.keyboard`, to whatever holds focus at that moment, so it changes the
// message only if shrinking did not drop the focus. Swapping it for a locator press would hide
// that loss. Vitest's `expect` does not retry, so class and text are each read once and must
// already be up to date. The text is captured before any key press, and the next curiosity must
// differ from it.
test('a shrunk curiosity box keeps the keyboard, and still brings the next one', async () => {
  const page = await visit(book, phone);
  const message = page.locator('#sm-t01');
  const first = await message.innerText();
  await page.locator('#sm-box-t01 .sec-mascot-x').press('Enter');
  expect(await page.locator('#sm-box-t01').getAttribute('class')).toContain('mini');
  await page.keyboard.press('Enter');
  expect(await message.innerText()).not.toBe(first);
});
