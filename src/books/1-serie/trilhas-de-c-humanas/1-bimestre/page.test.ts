/*
 * Checks the built book in a real browser: the letters of the right quiz options, the paths
 * through the Agora and the mascot's offers. Each test opens its own page, and the last one
 * installs a fake clock so that long waits pass at once.
 */
import { expect, test } from 'vitest';
import { rightLetters } from '#tests/help/answer.ts';
import { phone, useBrowser, visit } from '#tests/help/browser.ts';

useBrowser();

const book = '/livros/1-serie/trilhas-de-c-humanas/1-bimestre.html';

test('the right options stand where saved answers expect them', async () => {
  const page = await visit(book);
  expect(await rightLetters(page)).toEqual({
    b1: 'ACCBB',
    b2: 'CCBAD',
    b3: 'ABCBD',
    b4: 'BCDAB',
    b5: 'CEBBC',
  });
});

test('every way through the Agora ends in its verdict, and begins again', async () => {
  const page = await visit(book);
  await page.locator('#bloco2').getByRole('tab', { name: 'Atividades' }).tap();
  const agora = page.locator('#simulator-agora');
  // Each digit is the position of the answer to press. In 001 the third press says no at the door,
  // which gives the same verdict as 01.
  for (const [answers, verdict] of [
    ['000', '🏛️'],
    ['001', '⏳'],
    ['01', '⏳'],
    ['1', '🚫'],
    ['2', '⛓️'],
    ['3', '🌍'],
  ] as const) {
    for (const at of answers) await agora.locator('.act-option').nth(Number(at)).press('Enter');
    expect(await agora.getByRole('status').textContent()).toContain(verdict);
    expect(await agora.locator('.act-option').count()).toBe(0);
    await agora.getByRole('button', { name: 'Recomeçar' }).press('Enter');
  }
});

test('an offer left unanswered is the last one', async () => {
  const page = await visit(book, phone, (context) => context.clock.install());
  const offerIsShown = () =>
    page.locator('#mascot-bubble:not(.hide) #velmo-btns:not([hidden])').count();
  // Our observer reports after the mascot's, which was made first.
  const reach = async (id: string) => {
    await page.locator(id).evaluate(
      (section) =>
        new Promise((done) => {
          section.scrollIntoView({ behavior: 'instant', block: 'center' });
          new IntersectionObserver(done).observe(section);
        }),
    );
    // Longer than the 1500 ms the options set before an offer, so one that is due has already
    // appeared.
    await page.clock.runFor(2000);
  };
  await page.clock.runFor(2000);
  await reach('#bloco1');
  await page.locator('[data-gossip="no"]').tap();
  await reach('#bloco2');
  expect(await offerIsShown()).toBe(1);
  // Outlasts the 12000 ms an offer stays up, so the second one lapses without an answer.
  await page.clock.runFor(13_000);
  await reach('#bloco3');
  expect(await offerIsShown()).toBe(0);
});
