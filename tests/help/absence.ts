// Leaving a page, for the tests of the two guards. A test's browser never really hides one.
import type { Page } from 'playwright-core';

export async function hideFor(page: Page, milliseconds: number): Promise<void> {
  for (const hidden of [true, false]) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
    if (hidden) await page.waitForTimeout(milliseconds);
  }
}

/** Gives the page a part of a phone's screen, or turns the phone. */
export async function phoneWindow(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  return {
    resize: (width: number, height: number, screenWidth = 390, screenHeight = 844) =>
      devtools.send('Emulation.setDeviceMetricsOverride', {
        ...{ width, height, screenWidth, screenHeight },
        deviceScaleFactor: 1,
        mobile: true,
      }),
    zoom: (pageScaleFactor: number) =>
      devtools.send('Emulation.setPageScaleFactor', { pageScaleFactor }),
  };
}
