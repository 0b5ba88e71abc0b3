/*
 * Opens two volumes of one book in a browser and checks what their pages do with a reader's
 * choices. The quiz data is read straight from the page, while the simulator, the mascot and the
 * curiosity box are worked through their elements. Each test visits a page of its own, and the
 * mascot's test also installs a clock so that it can skip the waiting.
 */
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from './browser.ts';

useBrowser();

const book = (bimester: number) => `/livros/1-serie/trilhas-de-c-humanas/${bimester}-bimestre.html`;

test('the right options stand where saved answers expect them', async () => {
  const page = await visit(book(1));
  const { items } = JSON.parse((await page.locator('#quiz-data').textContent())!) as {
    items: Record<string, { correct: number }[]>;
  };
  // Turns each index into its letter, so a block whose right options are 1, 4, 0, 3, 0 reads
  // "BEADA". An option moved within a question changes the string.
  const keys = Object.entries(items).map(
    ([id, questions]) => `${id} ${questions.map(({ correct }) => 'ABCDE'[correct]).join('')}`,
  );
  expect(keys).toEqual(['b1 BEADA', 'b2 AECAE', 'b3 EADED', 'b4 DAEAB', 'b5 CEBBC']);
});

test('every way through the Agora ends in its verdict, and begins again', async () => {
  const page = await visit(book(1));
  await page.locator('#bloco2').getByRole('tab', { name: 'Atividades' }).tap();
  const agora = page.locator('#simulator-agora');
  // Each digit is the position of the option chosen at one step: "01" takes the first option, then
  // the second, and has its verdict after two steps, whereas "2" ends at once.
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
    // No options left means that the path has really ended, not just shown a message.
    expect(await agora.locator('.act-option').count()).toBe(0);
    // The next path starts on the same page, so it also proves that the restart worked.
    await agora.getByRole('button', { name: 'Recomeçar' }).press('Enter');
  }
});

test('an offer left unanswered is the last one', async () => {
  const page = await visit(book(1), phone, (context) => context.clock.install());
  const offerIsShown = () =>
    page.locator('#mascot-bubble:not(.hide) #velmo-btns:not([hidden])').count();
  // Our observer reports after the mascot's, which was made first.
  const reach = async (id: string) => {
    // Resolves on the first report of a fresh observer, by which time the page has noticed the
    // section too; the clock then runs on for what the mascot does with a delay.
    await page.locator(id).evaluate(
      (section) =>
        new Promise((done) => {
          section.scrollIntoView({ behavior: 'instant', block: 'center' });
          new IntersectionObserver(done).observe(section);
        }),
    );
    await page.clock.runFor(2000);
  };
  await page.clock.runFor(2000);
  await reach('#bloco1');
  // This first offer is answered, and so a second one may still come; that one is left alone for
  // 13 seconds, and the third section must bring none.
  await page.locator('[data-gossip="no"]').tap();
  await reach('#bloco2');
  expect(await offerIsShown()).toBe(1);
  await page.clock.runFor(13_000);
  await reach('#bloco3');
  expect(await offerIsShown()).toBe(0);
});

test('a tap anywhere on a curiosity box brings the next of its three', async () => {
  const page = await visit(book(2));
  const message = page.locator('#sm-c01');
  const seen = [];
  // The text is read before each click, so four rounds see the three messages and then the first
  // again.
  for (let taps = 0; taps < 4; taps++) {
    seen.push(await message.textContent().then((text) => text!.trim()));
    await message.dispatchEvent('click');
  }
  expect(new Set(seen).size).toBe(3);
  expect(seen[3]).toBe(seen[0]);
});
