/*
 * Uses the parts of a sample book that surround its text, as a student on a phone would: pager and
 * study marks, mascot, links and pictures, added media, sentence lab, memory game and web search.
 * Each test opens the book afresh, and some first put a fake application shell into the page,
 * which records what the book asks of it. Requests to the school's media list and to Google are
 * answered by the tests themselves.
 */
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

/**
 * The optional function runs inside the page before the book's scripts. It is sent there as source
 * text, so it can't use variables of the test around it.
 */
const openBook = (init?: () => void): Promise<Page> =>
  visit('/livros/completo.html', { ...phone, baseURL: inject('sampleUrl') }, (context) =>
    init ? context.addInitScript(init) : Promise.resolve(),
  );

/**
 * Lists the ids of the visible sections directly under main; comparing the whole list also proves
 * that nothing else is showing.
 */
const shown = (page: Page) =>
  page.locator('main > section:visible').evaluateAll((all) => all.map(({ id }) => id));

test('one topic at a time, with study marks that stay', async () => {
  const page = await openBook();
  expect(await shown(page)).toEqual(['cover']);
  await page.getByRole('link', { name: 'Abrir o livro' }).click();
  expect(await shown(page)).toEqual(['sumario']);
  await page.getByRole('link', { name: /Apresentação/ }).click();
  expect(await shown(page)).toEqual(['apresentacao']);
  await page.getByRole('button', { name: 'Sumario' }).click();
  await page.getByRole('link', { name: /Dois temas/ }).click();
  // The pager gives the topic opened here number 2 and t2 number 3. Going back from t2 passes
  // through number 2 and reaches t1, the first, where the button has nowhere left to go.
  expect(await page.locator('.klv-pager-num[aria-current]').innerText()).toBe('2');
  await page.getByRole('button', { name: 'Sumario' }).click();
  await page.getByRole('link', { name: /Segundo/ }).click();
  expect(await shown(page)).toEqual(['t2']);
  expect(await page.locator('.klv-pager-num[aria-current]').innerText()).toBe('3');
  await page.locator('#klvPagerPrev').click();
  expect(await page.getByRole('heading', { name: 'Primeiro', exact: true }).isVisible()).toBe(true);
  await page.locator('#klvPagerPrev').click();
  expect(await shown(page)).toEqual(['t1']);
  expect(await page.locator('#klvPagerPrev').isDisabled()).toBe(true);

  // The reload returns to the cover, not to the topic, yet the mark must be there in both the
  // summary and the pager.
  await page.getByRole('button', { name: 'Concluir Estudo deste Tema' }).click();
  await page.reload();
  expect(await shown(page)).toEqual(['cover']);
  await page.getByRole('link', { name: 'Abrir o livro' }).click();
  expect(await page.locator('#sumario a[href="#t1"].klv-study-complete').count()).toBe(1);
  expect(await page.locator('.klv-pager-num.completed').count()).toBe(1);
});

test('the mascot stays away when he is switched off', async () => {
  const page = await openBook();
  await page.getByRole('button', { name: 'Ativar professor flutuante' }).click();
  await page.reload();
  // Waiting for the OFF label makes sure that the book has read the stored choice. Checked sooner,
  // the mascot could be missing simply because the page wasn't ready.
  await page.locator('.klv-cover-mascot-state', { hasText: 'OFF' }).waitFor();
  expect(await page.locator('#mascot-wrapper').isVisible()).toBe(false);
});

test('a closed address says so, by touch and by keyboard; pictures open and close', async () => {
  const page = await openBook();
  // Goes straight to the topic that holds the link and the picture; on the cover they would be out
  // of sight.
  await page.evaluate(() => globalThis.goTo?.('t1'));
  const link = page.getByRole('link', { name: 'Abrir recurso' });
  const refusal = page.getByText('Redes sociais estao bloqueadas');
  await link.click();
  await refusal.waitFor();
  await page.getByRole('button', { name: 'Entendi' }).click();
  // The same refusal again through focus and Enter, so that a guard for clicks by touch alone
  // wouldn't do. The first message was closed before, or it would be mistaken for the second.
  await link.focus();
  await page.keyboard.press('Enter');
  await refusal.waitFor();
  await page.keyboard.press('Escape');
  await refusal.waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Um desenho' }).click();
  const viewer = page.locator('.klv-lightbox');
  expect(await viewer.isVisible()).toBe(true);
  await page.keyboard.press('Escape');
  expect(await viewer.isVisible()).toBe(false);
});

test('media that the school adds stands in its place once, its words as words', async () => {
  // The title carries both a tag and an entity: the entity has to become its letter, while the tag
  // must show as plain characters and not turn into bold type.
  const row = {
    slot_key: 'mapa',
    section_id: 't1',
    position: 'afterbegin',
    media_kind: 'external',
    src: 'https://museu.example/mapa',
    title: '<b>Mapa</b> &eacute; aqui',
  };
  const page = await visit(
    '/livros/completo.html',
    { ...phone, baseURL: inject('sampleUrl') },
    (context) =>
      context.route('**/rest/v1/book_media_entries?**', (route) =>
        route.fulfill({ json: [row, { ...row, title: 'De novo' }, { ...row, section_id: 'x' }] }),
      ),
  );
  await page.evaluate(() => globalThis.goTo?.('t1'));
  await page.getByText('<b>Mapa</b> é aqui').waitFor();
  // Of the three rows sent, one may be placed: the second repeats the slot and the section of the
  // first, and the third names section x.
  expect(await page.locator('[data-klv-remote-slot]').count()).toBe(1);
});

test('the sentence lab and the memory game play to the end; the phone speaks the sentence', async () => {
  // A fake native shell whose speech plugin only notes what it was asked to say, so the test needs
  // no voice and can compare the exact request.
  const page = await openBook(() => {
    const said: unknown[] = [];
    Object.assign(globalThis, {
      said,
      KLVShell: {
        isNative: () => true,
        platform: () => 'android',
        plugins: { NativeSpeech: { speak: async (words: unknown) => void said.push(words) } },
      },
    });
  });
  await page.evaluate(() => globalThis.goTo?.('t1'));
  const lab = page.locator('#sentence-lab-t1');
  await lab.getByRole('button', { name: 'Ouvir a frase' }).click();
  const said = () => page.evaluate(() => (globalThis as unknown as { said: object[] }).said);
  // One request, with the sentence in its original language and a Spanish voice, though the word
  // bank is in Portuguese.
  expect(await said()).toEqual([{ text: 'Hola, soy Ana.', lang: 'es-ES', rate: 0.94, pitch: 1 }]);

  // Taps the words in the given order and then has the sentence checked, so the order of the
  // arguments is the student's answer.
  const build = async (...words: string[]) => {
    for (const word of words) {
      await lab.locator('.lg-bank').getByText(word, { exact: true }).click();
    }
    await lab.getByRole('button', { name: 'Verificar' }).click();
  };
  await build('Olá,', 'sou', 'Ana.');
  await lab.getByText('Excelente!').waitFor();
  await lab.getByRole('button', { name: 'Continuar' }).click();
  // The words in the wrong order, so this round is missed on purpose and the summary must say 1 of
  // 2.
  await build('vai?', 'Como');
  await lab.getByText('Quase lá!').waitFor();
  await lab.getByRole('button', { name: 'Ver resumo' }).click();
  expect(await lab.locator('.lg-summary').textContent()).toMatch(/acertou\s+1\s+de\s+2/);
  // Playing to the end is what counts as complete, even with a mistake.
  expect(await lab.getAttribute('data-klv-activity-complete')).toBe('1');

  const memory = page.locator('#memory-t1');
  // Both cards of a pair carry the same pair id, so the first and the last match are its two
  // halves and no wrong guess is made.
  for (const pair of ['p-0', 'p-1']) {
    const cards = memory.locator(`[data-pair-id="${pair}"]`);
    await cards.first().click();
    await cards.last().click();
  }
  await memory.getByText(/Pares encontrados:\s+2\s+\/ 2/).waitFor();
});

test('the web search asks in Portuguese with the filter on, and can move to a window of its own', async () => {
  const page = await openBook();
  const asked: string[] = [];
  // Set on the context and not on the page, so the window opened at the end is answered here as
  // well. The list then tells how many searches really went out.
  await page.context().route('https://www.google.com/**', (route) => {
    asked.push(route.request().url());
    return route.fulfill({ contentType: 'text/html', body: '<p>Resultados</p>' });
  });
  const launcher = page.getByRole('button', { name: 'Abrir pesquisa Google' });
  const query = page.getByPlaceholder('Digite sua pesquisa aqui');
  await launcher.click();
  await query.fill('arte rupestre');
  await page.keyboard.press('Enter');
  await page.frameLocator('.klv-google-search-frame').getByText('Resultados').waitFor();
  expect(asked).toEqual([
    'https://www.google.com/search?igu=1&hl=pt-BR&safe=active&q=arte%20rupestre',
  ]);
  // Closing hides the search but keeps her words for when it is opened again.
  await page.keyboard.press('Escape');
  expect(await query.isVisible()).toBe(false);
  await launcher.click();
  expect(await query.inputValue()).toBe('arte rupestre');
  await page.context().setOffline(true);
  await query.press('Enter');
  await page.getByText('Sem internet.').waitFor();
  // Without a connection she gets a message and no request is made: the count is still the one
  // from before.
  expect(asked).toHaveLength(1);
  await page.context().setOffline(false);
  await query.press('Enter');
  // The new window is awaited together with the click, because its event could be over before a
  // later wait began.
  const [other] = await Promise.all([
    page.context().waitForEvent('page'),
    page.getByRole('button', { name: 'Abrir em outra janela' }).click(),
  ]);
  await other.waitForURL(/google.com\/search/);
});

test('in the application the search opens in its viewer, and in its browser when that fails', async () => {
  const page = await openBook(() => {
    const opened: unknown[] = [];
    // Makes a plugin's open function that first notes its options and then fails if told to, so a
    // failed try is on record as well.
    const open = (fails: boolean) => async (options?: object) => {
      opened.push(options);
      if (fails) throw new Error('no viewer');
    };
    Object.assign(globalThis, {
      opened,
      KLVShell: {
        isNative: () => true,
        platform: () => 'android',
        plugins: { InternalWebGame: { open: open(true) }, InAppBrowser: { open: open(false) } },
      },
    });
  });
  await page.getByRole('button', { name: 'Abrir pesquisa Google' }).click();
  await page.getByPlaceholder('Digite sua pesquisa aqui').fill('maré');
  await page.keyboard.press('Enter');
  const url = 'https://www.google.com/search?igu=1&hl=pt-BR&safe=active&q=mar%C3%A9';
  // The order shows the way taken: the viewer is asked first, and after its failure the browser
  // gets the same address. The é is sent as its two UTF-8 bytes, %C3%A9.
  await expect
    .poll(() => page.evaluate(() => (globalThis as unknown as { opened: object[] }).opened))
    .toEqual([
      { url, title: 'Pesquisa recomendada', adBlock: true },
      { url, presentationStyle: 'popover', toolbarColor: '#7b160e' },
    ]);
  // Once the results are open elsewhere, the book's own search window must not be left lying over
  // the page.
  expect(await page.locator('#klvBookGoogleSearchModal').isVisible()).toBe(false);
});
