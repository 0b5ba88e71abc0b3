import { expect, test } from 'vitest';
import { useBrowser, visit } from './help/browser.ts';
import { schoolUrl } from './help/own-school.ts';

useBrowser();

test('a missing page is a real 404 that leads back to the library', async () => {
  const answer = await fetch(`${schoolUrl()}/nao-existe.html`);
  expect(answer.status).toBe(404);
  const page = await visit('/nao-existe.html');
  await page.getByRole('link', { name: 'Voltar à biblioteca' }).click();
  expect(new URL(page.url()).pathname).toBe('/index.html');
});
