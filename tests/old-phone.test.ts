// The main road in a Chromium that has lost what Chrome 90 or Safari 15.4 don't have.
import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { siteDir } from '../tools/build.ts';
import { newerFunctions } from '../tools/old-phones.ts';
import { answer } from './help/answer.ts';
import { phone, useBrowser, visit } from './help/browser.ts';
import { introSeen, libraryIsOpen } from './help/home.ts';

useBrowser();

/**
 * Dotted paths as takeAway reads them. A key of newerFunctions can hold several names separated by
 * spaces, so each key is split first.
 */
const missing = [
  ...Object.keys(newerFunctions).flatMap((names) => names.split(' ')),
  ...['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with'].map(
    (method) => `Array.prototype.${method}`,
  ),
  'String.prototype.at',
  'Crypto.prototype.randomUUID',
  'HTMLElement.prototype.inert',
  'Element.prototype.checkVisibility',
  'structuredClone',
  'requestIdleCallback',
  'navigation',
];

/**
 * Runs in the page before its own scripts and can use only its argument and the globals. For
 * Array.prototype.at it walks from window to Array.prototype and deletes at; for structuredClone
 * there is nothing to walk and the owner is window itself. Each step before the last must exist,
 * because Reflect.get throws on undefined.
 */
function takeAway(names: string[]): void {
  for (const name of names) {
    const path = name.split('.');
    const property = path.pop()!;
    const owner = path.reduce<object>((inside, step) => Reflect.get(inside, step), window);
    Reflect.deleteProperty(owner, property);
  }
}

test('a pupil signs in, saves a quiz and finds her book again on the shelf', async () => {
  const page = await visit('/auth/login.html', phone, async (context) => {
    await context.addInitScript(takeAway, missing);
    await introSeen(context);
  });
  await page.getByRole('textbox', { name: 'SEU NOME COMPLETO' }).fill('Maitê Estante Barbosa');
  await page.keyboard.press('Enter');
  await page.getByRole('textbox', { name: 'SENHA', exact: true }).fill('pergaminho');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/index.html*');
  // Opened again by its plain address, so whatever the sign-in added to the first one plays no
  // part in what follows.
  await page.goto('/index.html');
  await libraryIsOpen(page);

  await page.getByRole('button', { name: '1ª Série' }).click();
  const card = page.locator('.book-card.available[data-book-url$="artes/1-bimestre.html"]');
  await card.getByRole('button').click();
  await page.waitForURL('**/1-bimestre.html');
  const quiz = page.locator('#qz_b1');
  for (const question of await quiz.locator('.qmc-card').all()) {
    await answer(page, (await question.getAttribute('id'))!, 0);
  }
  await quiz.getByRole('button', { name: /Salvar resultado/ }).click();
  await quiz.getByText(/salvo com sucesso/).waitFor();

  await page.goBack();
  await libraryIsOpen(page);
  const badge = page.locator('.extra-activity-badge').first();
  await badge.waitFor();
  // Measured after the return from the book: the card must lie below the upper edge of the screen
  // and end within the shelf's height, and the shelf may not reach under the badge at the bottom.
  const [book, shelf, covering] = await Promise.all(
    [card, page.locator('#screen-content'), badge].map((part) => part.boundingBox()),
  );
  expect(book!.y).toBeGreaterThan(0);
  expect(book!.y + book!.height).toBeLessThan(shelf!.height);
  expect(shelf!.height).toBeLessThanOrEqual(covering!.y);
}, 120_000);

test('the built styles have no media ranges, and a plain height before each newer one', () => {
  for (const file of globSync(`${siteDir}/**/*.{css,html}`)) {
    const text = readFileSync(file, 'utf8');
    // Finds queries such as (width >= 600px), which older browsers drop together with all the
    // rules inside. The file's name is passed as the message, so a failure tells where to look.
    expect(text.match(/@media[^{]*[<>]/)?.[0], file).toBeUndefined();
    // Each match runs from an opening brace to the first dvh, svh or lvh after it.
    // "height:100vh;height:100dvh" passes because 100vh stands before the newer unit;
    // "height:100dvh" alone fails, as an old browser would be left without a height.
    for (const [rule] of text.matchAll(/(?<=\{)[^{}]*?\d[dsl]vh/g)) {
      expect(rule, file).toMatch(/\dvh/);
    }
  }
});
