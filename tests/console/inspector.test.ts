/*
 * Tries out the layout tool that a teacher can switch on over the home page: choosing elements,
 * moving and resizing them, and reading the CSS it offers. switchOn signs the teacher in and
 * starts the tool from the menu; boxOf and drag then measure and move things in screen pixels, as
 * a person with a mouse would. The tool keeps a mark in the browser's storage while it is on, and
 * leaving it must restore the page completely. It also answers to global functions, and pupils
 * don't get its button.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, phone, useBrowser } from '../help/browser.ts';
import { press, teacher } from '../help/console.ts';
import { libraryIsOpen, visitAs } from '../help/home.ts';

useBrowser();

async function switchOn(size: typeof phone): Promise<Page> {
  const page = await visitAs(teacher, '/index.html', size);
  await libraryIsOpen(page);
  await press(page, 'Abrir menu');
  // The wait starts before the button is pressed, or a quick request could be missed. It also
  // shows that the script is fetched when the tool is asked for and not before.
  const fetched = page.waitForRequest(/inspector.*\.js/);
  await press(page, 'Configurar Layout');
  await fetched;
  await page.getByText('⚙ LAYOUT CONFIG').waitFor();
  return page;
}

const boxOf = async (page: Page, selector: string) =>
  (await page.locator(selector).first().boundingBox())!;

async function drag(page: Page, selector: string, byX: number, byY: number) {
  // Takes hold at the middle of the element, which works for a whole overlay and for a small grip
  // alike.
  const { x, y, width, height } = await boxOf(page, selector);
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // Goes there in three steps, because a drag is made of movements and not of one jump.
  await page.mouse.move(x + width / 2 + byX, y + height / 2 + byY, { steps: 3 });
  await page.mouse.up();
}

const stored = (page: Page) =>
  page.evaluate(() =>
    [localStorage, sessionStorage].flatMap(Object.keys).filter((key) => key.includes('hud')),
  );

test.each([
  { name: 'WEB-MOBILE · 390×844', size: phone },
  { name: 'PC · 1280×800', size: desktop },
])(
  'selects, drags and resizes on the scaled stage, and leaves no trace: $name',
  async ({ name, size }) => {
    const page = await switchOn(size);
    const plaque = '.plaque-img-wrapper';
    const before = await boxOf(page, plaque);
    await page.getByText('🏰 Landing').press('Enter');
    await press(page, 'Placa de entrada');
    // Closes the panel, which must be gone before the mouse goes down on the overlay.
    await page.keyboard.press('Escape');
    await page.locator('#dash-panel').waitFor({ state: 'hidden' });

    await drag(page, '#hud-ov-plaque', 20, 90);
    // The grip at the lower right changes the size and leaves the upper left corner alone. That is
    // why x and y below are those of the first drag.
    await drag(page, '#hud-ov-plaque [data-grip=se]', -40, 25);
    const after = await boxOf(page, plaque);
    for (const [side, change] of [
      ['x', 20],
      ['y', 90],
      ['width', -40],
      ['height', 25],
    ] as const) {
      // The stage is scaled, so a screen pixel isn't one of its own; up to 1.5 pixels may be lost
      // in converting and rounding. The side's name is shown if one fails.
      expect(Math.abs(after[side] - before[side] - change), side).toBeLessThan(1.5);
    }
    // Read before the arrow key, which moves the plaque down by one. A top of 229 becomes 230, and
    // divided by 9.2 that gives 25.0% in the CSS.
    const top = await page.locator(plaque).evaluate((element) => parseFloat(element.style.top));
    await page.press('#hud-ov-plaque', 'ArrowDown');
    await page.locator('#hud-val-panel').getByTitle('À frente de tudo').click();
    const css = await page.innerText('#hud-pos-css');
    expect(css).toContain(
      `/* ${name} */\nposition: absolute;\ntop:     ${((top + 1) / 9.2).toFixed(1)}%;`,
    );
    expect(css).toContain('z-index: 49900;');

    expect(await stored(page)).toEqual(['klv-hud-capture']);
    await press(page, 'Abrir menu');
    // Waiting for the load begins together with the press, so the reload can't slip by unnoticed.
    await Promise.all([page.waitForEvent('load'), press(page, '✕ Sair do Config')]);
    await page.locator('#dash-hud-btn').waitFor({ state: 'attached' });
    // Compared without tolerance: after the reload the plaque stands exactly where it was.
    expect(await boxOf(page, plaque)).toEqual(before);
    expect(await stored(page)).toEqual([]);
  },
);

test('every item names an element of the home page; a size reaches covers drawn later', async () => {
  const page = await switchOn(desktop);
  for (const heading of await page.locator('.hud-cat-hdr').all()) await heading.click();
  // The book page has to be opened first, as its covers exist from then on and their items would
  // otherwise find nothing.
  await press(page, '▶ Abrir página de livros (1ª Série)');
  await page.locator('.btn-access').first().waitFor();
  await page.locator('.rk-name').first().waitFor({ state: 'attached' });
  for (const item of await page.locator('#hud-list [data-key]').all()) {
    await item.press('Enter');
    // A soft check notes the failure and goes on, so one run names each item that finds no
    // element.
    expect.soft(await item.getAttribute('aria-pressed'), await item.innerText()).toBe('true');
    // A second press lets go of the item, so the next one starts with nothing chosen.
    await item.press('Enter');
  }

  await press(page, 'Imagem dos livros');
  await page.getByLabel('Tamanho').first().fill('90');
  // Opens the books once more after the size was set, so it has to reach covers that are drawn
  // now.
  await press(page, '▶ Abrir página de livros (1ª Série)');
  // The covers grow into their place as the page opens.
  await expect.poll(async () => (await boxOf(page, '.card-img')).width).toBeCloseTo(90, -1);
  expect(await page.innerText('#hud-sz-css')).toBe('.card-img { width:90px; height:auto; }');

  await press(page, '▶ Abrir painel de aviso (teste)');
  await press(page, 'Aviso — caixa de texto');
  await page.getByLabel('Tamanho').first().fill('21.5');
  expect(await page.innerText('#hud-txt-css')).toContain('font-size:      21.5px;');
  expect(await page.isVisible('#mago-bubble-text')).toBe(true);
});

test('other scripts of the page work it by name', async () => {
  const page = await visitAs(teacher, '/index.html', desktop);
  await page.locator('#dash-hud-btn').waitFor({ state: 'attached' });
  // Starts the tool's set-up again by its global name. A second run must not add a second button.
  await page.evaluate('_hudConfigInitForAdmin()');
  expect(await page.locator('#dash-hud-btn').count()).toBe(1);

  await page.locator('.rk-avatar.top1').first().waitFor({ state: 'attached' });
  // The event is sent straight to the button, which needn't be visible for that.
  await page.locator('#dash-hud-btn').dispatchEvent('click');
  await page.locator('#hud-list').waitFor({ state: 'attached' });
  await page.evaluate(`
    _hudToggle('plaque', '.plaque-img-wrapper');
    _hudZFocusedTop();
    _hudZFocusedStep(1);
    _hudToggle('rk-avatar-sz', '.rk-avatar');
    _hudSzApply('rk-avatar-sz', '40');
    _hudToggle('mago-txt', '#mago-bubble-text');
    _hudTxtApply('mago-txt', 'fontSize', '21px');
    _hudTxtApply('mago-ctr', 'fontSize', '21px');
  `);
  const styleOf = (selector: string, name: string) =>
    page
      .locator(selector)
      .first()
      .evaluate((element, name) => getComputedStyle(element).getPropertyValue(name), name);
  // Brought to the front the plaque gets 49900, and the step of 1 makes it 49901.
  expect(await styleOf('.plaque-img-wrapper', 'z-index')).toBe('49901');
  // The size asked for is 40, and the avatar of the first place comes out 3 larger than the
  // others.
  expect(await styleOf('.rk-avatar.top1', 'width')).toBe('43px');
  expect(await styleOf('#mago-bubble-text', 'font-size')).toBe('21px');
  // mago-ctr was not switched on before its size was set, so the call must have no effect.
  expect(await styleOf('#mago-counter', 'font-size')).not.toBe('21px');
});

test('a pupil has no way to it', async () => {
  const page = await visitAs('Caio Lombada Ferreira', '/index.html');
  // Waits until the ranking is there. Counting doesn't wait, and on a page still being built no
  // button would prove nothing.
  await page.locator('.rk-name').first().waitFor({ state: 'attached' });
  expect(await page.locator('#dash-hud-btn').count()).toBe(0);
});
