// The ways through a book that only some books take.
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

/** Goes to a part of the book, and waits until the page has scrolled there. */
async function reach(page: Page, id: string): Promise<void> {
  // The id is handed over as an argument because the callback runs in the browser, where the
  // variables of this function don't exist.
  await page.evaluate((target) => globalThis.goTo!(target), id);
  // Measures anew at each call, so the poll below sees the page move instead of one old position.
  const top = () => page.locator(`#${id}`).evaluate((part) => part.getBoundingClientRect().top);
  // The distance counts both ways: a part 40 pixels above the window's top edge passes, one 140
  // below it keeps the poll waiting.
  await expect.poll(async () => Math.abs(await top())).toBeLessThan(100);
}

const open = () => visit('/livros/caminhos.html', { ...phone, baseURL: inject('sampleUrl') });

test('a swipe opens the next tab, which is kept; far down, a button leads back to the tabs', async () => {
  const page = await open();
  await reach(page, 'b1');
  // Leaves the tabs 2000 pixels behind, so that the button has a way to lead back. An instant jump
  // leaves no scrolling under way when it is tapped.
  await page.evaluate(() => scrollBy({ top: 2000, behavior: 'instant' }));
  // Playwright's touchscreen can only tap, so the swipe is sent as raw touch events over the
  // DevTools protocol, which ties this test to Chromium.
  const finger = await page.context().newCDPSession(page);
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    ...touchPoints: { x: number; y: number }[]
  ) => finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  // A locator is looked up at each use, so this one follows the selection from tab to tab and
  // still works after the reload.
  const tab = page.locator('#b1 [role="tab"][aria-selected="true"]');
  await page.getByRole('button', { name: 'Abas do tópico' }).tap();
  await expect.poll(() => tab.boundingBox().then((box) => box!.y)).toBeLessThan(200);

  await touch('touchStart', { x: 320, y: 500 });
  // The finger goes 120 pixels left and 5 down, so the movement is clearly sideways and not a
  // scroll.
  await touch('touchMove', { x: 200, y: 505 });
  await touch('touchEnd');
  await expect.poll(() => tab.textContent()).toContain('Atividades');
  // A reload throws away the state in memory, so the tab selected afterwards must come from
  // something that was stored.
  await page.reload();
  await expect.poll(() => tab.textContent()).toContain('Atividades');
});

test('one button goes through the themes; reading ticks the dots, and a dot leads to its part', async () => {
  const page = await open();
  const theme = () => page.locator('html').getAttribute('data-theme');
  const seen = [];
  for (let taps = 0; taps < 3; taps++) {
    await page.locator('#ft-next').tap();
    // Read straight after the tap without polling: the theme has to change with the tap itself.
    seen.push(await theme());
  }
  expect(seen).toEqual(['dark', 'reading', '']);

  await page.evaluate(() => globalThis.goTo!('sumario'));
  await page.getByTitle('Tema 2').tap();
  const read = () => page.evaluate(() => globalThis.loadBookData!('read'));
  // The summary was visited too, yet it isn't expected in the list. The order counts as well,
  // since arrays are compared place by place.
  await expect.poll(read).toEqual(['capa', 'b2']);
});

test('Prof. Velmo offers what she has not heard, and knows which topic she is reading', async () => {
  const page = await open();
  const said = () => page.locator('#velmo-msg').textContent();
  await reach(page, 'b1');
  await expect.poll(said).toBe('Quer saber do primeiro?');
  await page.locator('[data-gossip="yes"]').tap();
  // Hearing the answer here is what turns the offer into "Você já sabe." when the page comes back
  // to b1 below.
  expect(await said()).toBe('Primeira.');
  await reach(page, 'b2');
  await expect.poll(said).toBe('Só um recado.');
  await reach(page, 'b1');
  await expect.poll(said).toBe('Você já sabe.');
  await reach(page, 'sumario');
  await page.locator('#mascot-body').tap();
  expect(await said()).toBe('Toque geral.');

  // What she asked for isn't talked over when the next section comes into sight.
  await page.evaluate(() => {
    const { top } = document.getElementById('b2')!.getBoundingClientRect();
    // Puts the top of b2 at nine tenths of the window's height, barely in sight. In a window 800
    // high that is 720, and the later scroll by three tenths brings it to 480.
    scrollBy({ top: top - innerHeight * 0.9, behavior: 'instant' });
  });
  await page.locator('#mascot-body').tap();
  const told = await said();
  await page.evaluate(() => scrollBy({ top: innerHeight * 0.3, behavior: 'instant' }));
  // That nothing changes can't be polled for, as the first look would pass; the page gets half a
  // second to do it wrong.
  await page.waitForTimeout(500);
  expect(await said()).toBe(told);
  await page.getByRole('button', { name: 'Fechar o recado' }).tap();
  // With the requested message closed, the one for b2, held back until now, gets its turn.
  await expect.poll(said).toBe('Só um recado.');
});

test('topics below the summary, marked for good under the book’s own entry and counted', async () => {
  const page = await visit('/livros/abaixo.html', { ...phone, baseURL: inject('sampleUrl') });
  // Sections that are hidden drop out through :visible. The list is taken at once without waiting,
  // so each topic must be in place when the tap returns.
  const shown = () =>
    page.locator('main > section:visible').evaluateAll((all) => all.map(({ id }) => id));
  expect(await shown()).toEqual(['capa', 'sumario', 'b1']);
  expect(await page.locator('#klvTopicPager').isVisible()).toBe(false);
  await page.locator('#sumario a[href="#topic-t2"]').tap();
  expect(await shown()).toEqual(['capa', 'sumario', 'b2']);
  await page.locator('#klvTopicPager').waitFor();

  await page.getByRole('button', { name: 'Terminei este tema' }).tap();
  expect(await page.getByRole('button', { name: 'Estudo concluído!' }).isDisabled()).toBe(true);
  await page.reload();
  expect(await page.locator('#progCount').textContent()).toBe('1 de 3 temas concluídos');
  // An object's numeric key is a string, so the 2 written here equals the "2" that comes out of
  // stored JSON.
  expect(await page.evaluate(() => globalThis.loadBookData!('topics-done'))).toEqual({ 2: true });
});

test('the translator knows the book’s own words, and asks outside only for the others', async () => {
  const page = await visit('/livros/abaixo.html', { ...phone, baseURL: inject('sampleUrl') });
  const asked: string[] = [];
  // Set before the first word is typed, so that each question to the outside is answered here and
  // noted in asked.
  await page.context().route('https://traducao.example/**', async (route) => {
    const text = new URL(route.request().url()).searchParams.get('q')!;
    asked.push(text);
    // The first answer comes last.
    if (text === 'slow') await new Promise((later) => setTimeout(later, 1500));
    // The warning arrives with status 200 like a real translation, so the page can tell it apart
    // by its text alone.
    const translatedText = text === 'lost' ? 'MYMEMORY WARNING: LIMIT' : `(${text})`;
    await route.fulfill({ json: { responseStatus: 200, responseData: { translatedText } } });
  });
  await page.evaluate(() => globalThis.goTo!('b1'));
  await page.getByRole('button', { name: 'Tradutor' }).tap();
  const output = page.locator('#trOutput');
  const translate = async (text: string) => {
    await page.locator('#trInput').fill(text);
    await page.locator('#trGo').tap();
  };
  // Spaces and capitals mustn't matter: this has to find the same entry as "hello".
  await translate(' Hello ');
  expect(await output.textContent()).toBe('olá');
  await translate('BRAND');
  expect(await output.textContent()).toBe('marca');
  await translate('slow');
  await translate('quick');
  await expect.poll(() => output.textContent()).toBe('(quick)');
  // Longer than the 1500 ms for which the answer to "slow" is held. By now it has come in, and it
  // must not replace the newer one.
  await page.waitForTimeout(1800);
  expect(await output.textContent()).toBe('(quick)');
  await translate('lost');
  await page.getByText('Ainda não tenho essa palavra').waitFor();
  expect(await output.textContent()).toBe('');
  // Hello and BRAND aren't in the list, which shows that the book answered them itself.
  expect(asked).toEqual(['slow', 'quick', 'lost']);
});

test('the page of an unwritten book plays its games, and is short enough to stand sealed', async () => {
  const page = await visit('/livros/sorandel-2/8-9/espanhol/4-bimestre.html');
  expect((await page.content()).split('\n').length).toBeLessThan(1000);
  await page.getByText('Hola, me llamo Ana.').waitFor();
  // The words are tapped in the order of the sentence. The exact match keeps a short one such as
  // "eu" from also finding a longer word that contains it.
  for (const word of ['Olá,', 'eu', 'me', 'chamo', 'Ana.'])
    await page.locator('.lg-bank').getByText(word, { exact: true }).tap();
  await page.getByRole('button', { name: 'Verificar' }).tap();
  await page.getByText('Excelente!').waitFor();
});
