/*
 * Opens the built book page in a browser and checks that tapping the first chapter's curiosity box
 * walks through three messages and then starts again.
 */
import { expect, test } from 'vitest';
import { useBrowser, visit } from '#tests/help/browser.ts';

// Called at module level, before the test is registered, so that the browser setup is in place by
// the time `visit` runs.
useBrowser();

test('a tap anywhere on a curiosity box brings the next of its three', async () => {
  const page = await visit('/livros/1-serie/trilhas-de-c-humanas/2-bimestre.html');
  const message = page.locator('#sm-c01');
  const seen = [];
  // Four readings are needed to see a cycle of three close. Each pass reads before it taps, so
  // `seen[0]` is the text shown before the first tap and `seen[3]` the text after the third; the
  // fourth tap comes after the last reading and affects nothing that is checked.
  for (let taps = 0; taps < 4; taps++) {
    seen.push(await message.textContent().then((text) => text!.trim()));
    // The event goes straight to the message element instead of to a point on the screen, so the
    // outcome doesn't depend on where the box is or on what lies over it.
    await message.dispatchEvent('click');
  }
  // Neither check is enough alone. Readings A, B, C, B would also give a set of three, and a box
  // that never changed would also have its fourth reading equal to its first. Together they allow
  // only A, B, C, A.
  expect(new Set(seen).size).toBe(3);
  expect(seen[3]).toBe(seen[0]);
});
