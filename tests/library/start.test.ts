/*
 * Checks how the home page starts: which device classes its root element gets, how the stage is
 * scaled to the window, and that a stalled picture cannot hold the library back. Device properties
 * and network routes are set up before the page loads, since its first scripts already depend on
 * them.
 */
import type { BrowserContextOptions } from 'playwright-core';
import { expect, test } from 'vitest';
import { desktop, phone, useBrowser, visit } from '../help/browser.ts';
import { libraryIsOpen } from '../help/home.ts';

useBrowser();

const classes = async (options: BrowserContextOptions, device: object = {}) => {
  const page = await visit('/index.html', options, (context) =>
    context.addInitScript((device) => {
      // `device` is spread last, so a test's own value replaces the strong default of 8.
      for (const [name, value] of Object.entries({
        deviceMemory: 8,
        hardwareConcurrency: 8,
        ...device,
      }))
        Object.defineProperty(navigator, name, { value });
    }, device),
  );
  const list = await page.evaluate(() => [...document.documentElement.classList]);
  await page.context().close();
  return list.filter((name) => /lite|device/.test(name));
};

test('weak phones get the light page, strong ones the whole', async () => {
  const onPhone = ['mobile-lite-target', 'klv-mobile-device'];
  expect(await classes(phone)).toEqual(onPhone);
  expect(await classes(phone, { deviceMemory: 2 })).toEqual([...onPhone, 'lite']);
  expect(await classes(phone, { connection: { effectiveType: 'slow-2g' } })).toContain('lite');
  expect(await classes({ ...phone, reducedMotion: 'reduce' })).toContain('lite');
  expect(await classes({ ...desktop, reducedMotion: 'reduce' })).toEqual([]);
});

test('the stage fits the window above the bar', async () => {
  const page = await visit('/index.html');
  await libraryIsOpen(page);
  // The tighter side decides: 341 of 430 in width gives about 0.79 although there is height to
  // spare, and a height of 524 gives 0.5 although the width is ample.
  for (const [width, height, scale] of [
    [430, 984, 1],
    [341, 1200, 341 / 430],
    [1280, 524, 0.5],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect
      .poll(() =>
        page.evaluate(() =>
          Number(document.documentElement.style.getPropertyValue('--klv-mobile-stage-scale')),
        ),
      )
      .toBeCloseTo(scale, 2);
  }
});

test('a picture that never comes does not keep the library closed', async () => {
  const page = await visit('/404.html');
  // The handler neither answers nor aborts, so the picture stays pending and fires no error.
  // Starting on another page puts the route in place before the home page asks.
  await page.route('**/perfil.webp', () => {});
  await page.goto('/index.html', { waitUntil: 'commit' });
  const start = Date.now();
  await libraryIsOpen(page);
  expect(Date.now() - start).toBeGreaterThan(4500);
  expect(await page.getByRole('link', { name: 'Entrar na biblioteca' }).isVisible()).toBe(true);
});
