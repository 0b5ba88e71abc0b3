/*
 * Drives the gallery page in a browser and checks that its activities can be finished, scored,
 * restarted and kept across a reload, and that one broken activity spares the rest. The activity
 * list is read once while the module loads; tests look up entries by id and hand them to
 * playActivity, whose returned card carries the total and score in data attributes. Each gallery
 * test opens its own page with reduced motion, so state passes only between steps of the same
 * test. The last test mounts games by script into a different book.
 */
import { expect, inject, test } from 'vitest';
import { activityId } from '../../src/book/activities/activity.ts';
import { loadGallery } from '../../src/book/gallery.ts';
import { activitiesIn } from '../../src/book/walk.ts';
import { byKeyboard, byTouch, playActivity } from '../help/activities.ts';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

const samples = activitiesIn(await loadGallery());
/**
 * The assertion silences the type only: an id that is not in the gallery gives undefined here.
 */
const sample = (id: string) => samples.find((activity) => activityId(activity) === id)!;
const open = (device = phone) =>
  visit('/livros/galeria.html', {
    ...device,
    reducedMotion: 'reduce',
    baseURL: inject('sampleUrl'),
  });

/** Where the first try counts, a wrong move costs its point. */
const oneTry = /^(choice-(?!cena)|gaps|quiz|sentence-lab|sort-cada|sort-volta)/;

// The rows pair input with outcome: touch without a slip must lose nothing, keyboard with a slip
// must lose one point wherever oneTry matches. The lookahead excludes ids starting with
// choice-cena, which must still end with full points after a wrong move.
test.each([
  { how: 'by touch, without a miss', device: phone, press: byTouch, slip: false },
  { how: 'by keyboard, after a wrong move', device: desktop, press: byKeyboard, slip: true },
])(
  'every sample is played to its end $how',
  async ({ device, press, slip }) => {
    const page = await open(device);
    for (const activity of samples) {
      const id = activityId(activity);
      const card = await playActivity(page, activity, { press, slip });
      // Dataset values are strings, hence Number. An absent attribute turns the difference into
      // NaN, which matches neither 0 nor 1.
      const lost = await card.evaluate(
        ({ dataset }) => Number(dataset.klvActivityTotal) - Number(dataset.klvActivityScore),
      );
      expect(lost, id).toBe(slip && oneTry.test(id) ? 1 : 0);
    }
    // innerText drops real markup, so finding the b tags in it proves they were printed as plain
    // characters.
    expect(await page.locator('#sheet-manifesto .sheet-text').innerText()).toBe(
      'Nós, <b>nós</b>, pedimos <b>nós</b>.',
    );
    await page.locator('#sumario a[href="#choice"] .klv-topic-crown').waitFor();
    // count does not wait, so it is read only after the crown for choice has appeared.
    expect(await page.locator('#sumario a[href="#poll"] .klv-topic-crown').count()).toBe(0);

    // The reload discards the page's memory; whatever is complete from here on was restored from
    // what was kept.
    await page.reload();
    await page.locator('#checklist-projeto').getByText('Checklist completo!').waitFor();
    const kept = 'choice-lista gaps-escolha order-numeros reveal-trilha sheet-manifesto sheet-tema';
    for (const id of kept.split(' '))
      await page.locator(`#${id}[data-klv-activity-complete="1"]`).waitFor();
    // Checked last, once the restored cards are marked, because restoring a finished activity must
    // not open the dialog again.
    expect(await page.locator('#modalGen').isVisible(), 'congratulated again').toBe(false);
  },
  180_000,
);

test('who counts points hears which item was right, once', async () => {
  const page = await open();
  // The listener has to be in place before play starts, and the array hangs on globalThis so that
  // a later evaluate can read it.
  await page.evaluate(() => {
    const hits: unknown[] = [];
    Object.assign(globalThis, { hits });
    document.addEventListener('book:hit', (event) => hits.push((event as CustomEvent).detail));
  });
  await playActivity(page, sample('gaps-toque'), { slip: true });
  // Exact equality also rejects a repeated event or one for the wrong move: only items 0 and 1 may
  // appear, in that order.
  expect(await page.evaluate(() => (globalThis as unknown as { hits: object[] }).hits)).toEqual(
    [0, 1].map((item) => ({ activity: 'gaps-toque', item })),
  );
});

test('a restart drops what was pending', async () => {
  const page = await open();
  await page.clock.install();
  // With the clock paused, page timers advance only through runFor.
  await page.clock.pauseAt(Date.now() + 60_000);
  const card = page.locator('#memory-palavras');
  const turn = (pair: number) =>
    card.locator(`[data-pair-id="p-${pair}"]`).first().dispatchEvent('click');
  await turn(0);
  await turn(1);
  // Two unlike cards stay open for more than 600 ms and at most 900 ms. A timer surviving the
  // restart would therefore close the new pair within 300 ms, before the check made at 600 ms.
  await page.clock.runFor(600);
  await card.getByRole('button', { name: 'Reiniciar jogo' }).dispatchEvent('click');
  await turn(0);
  await turn(1);
  await page.clock.runFor(600);
  expect(await card.locator('.revealed').count()).toBe(2);
  await page.clock.runFor(300);
  expect(await card.locator('.revealed').count()).toBe(0);
});

test('a board with right items only, and not all of them, speaks of no red ones', async () => {
  const page = await open();
  const card = page.locator('#sort-fim');
  const item = card.locator('.sort-pool > button').first();
  // data-home is the index of the item's right zone, so the item below lands correctly while the
  // rest stay in the pool.
  const home = Number(await item.getAttribute('data-home'));
  await item.dispatchEvent('click');
  await card.locator('.sort-label').nth(home).dispatchEvent('click');
  await card.getByRole('button', { name: 'Verificar' }).dispatchEvent('click');
  await card.getByText('✅ 1 de 1 corretos até aqui. Continue!').waitFor();
});

test('panels opened faster than a slow phone can follow all count, and the last stays open', async () => {
  const page = await open();
  const card = page.locator('#reveal-paineis');
  // All clicks run in one synchronous pass inside the page, leaving no pause in which a panel
  // could settle before the next opens.
  await card
    .locator('summary')
    .evaluateAll((titles: HTMLElement[]) => titles.forEach((title) => title.click()));
  await expect.poll(() => card.getAttribute('data-klv-activity-complete')).toBe('1');
  expect(await card.locator('[open] > summary').allTextContents()).toEqual([
    expect.stringContaining('Cantiga de amigo'),
  ]);
});

test('an activity that fails to wake leaves the others alive', async () => {
  const page = await open();
  // The route affects only the reload below. A string pattern replaces just the first match, so
  // one activity loses its pairs.
  await page.route('**/galeria.html', async (route) => {
    const body = await (await route.fetch()).text();
    await route.fulfill({
      contentType: 'text/html',
      body: body.replace('"pairs":[["Debate"', '"lost":[["Debate"'),
    });
  });
  await page.reload();
  await playActivity(page, sample('match-fim'));
  // No buttons here confirms that the altered activity really failed while the other was playable.
  expect(await page.locator('#match-cada button').count()).toBe(0);
});

test('a script can mount language games of its own into a book', async () => {
  const page = await visit('/livros/completo.html', { ...phone, baseURL: inject('sampleUrl') });
  await page.evaluate(() => {
    const builder = { title: '<i>Oi</i>', rounds: [{ source: 'Sí.', answer: ['Sim.'] }] };
    const games = { builder, memory: { pairs: [] } };
    KLVLanguageGames.mountBook({
      sections: ['nowhere', 't1', 't2'].map((sectionId) => ({ sectionId, ...games })),
    });
  });
  expect(await page.locator('#t2 .lg-card .act-title').allTextContents()).toEqual([
    '🧩 <i>Oi</i>',
    '🧠 Memória de vocabulário',
  ]);
  // Two games in each of t1 and t2 make four cards; the unknown section is skipped without
  // stopping the others.
  expect(await page.locator('.lg-card[data-klv-activity-complete="0"]').count()).toBe(4);
  // Beside the section's own activities.
  expect(await page.locator('.lg-card + #sentence-lab-t1').count()).toBe(1);
});
