// The offline room's script stands before the library's own, which a slow network may bring much later.
import { expect, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';
import { insidePhoneShell } from '../help/phone-shell.ts';

useBrowser();

test('the version and a finished update may be known before the library has started', async () => {
  const page = await visit('/404.html', phone, insidePhoneShell);
  // Held open by the test, so that the library's script arrives exactly when it is told to.
  const libraryScript = Promise.withResolvers<void>();
  await page.route('**/Home.astro*.js', (route) =>
    libraryScript.promise.then(() => route.continue()),
  );
  await page.goto('/index.html', { waitUntil: 'commit' });
  await page.waitForFunction(() => localStorage.getItem('klv-current-app-version-info'));
  // Called while the library's script is still held back. The call must not fail for want of it,
  // and the footer must show the version once the script has come.
  await page.evaluate('handleKlvContentUpdateComplete({ mode: "silent" })');
  libraryScript.resolve();
  await expect
    .poll(() => page.locator('#dash-footer-version').textContent())
    .toMatch(/^VERSAO APP/);
});
