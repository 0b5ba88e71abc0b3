/*
 * Takes screenshots of the book on a phone and on a desktop and writes them to /tmp/es3 for
 * someone to look at. It asserts nothing, so it fails only when a step throws or the two minutes
 * run out.
 */
import { test } from 'vitest';
import { phone, desktop, useBrowser } from '#tests/help/browser.ts';
import { visitAs } from '#tests/help/home.ts';
useBrowser();
test('look', async () => {
  const page = await visitAs('Lia Marcador de Souza', '/livros/sorandel-2/8-9/espanhol/3-bimestre.html', { ...phone, reducedMotion: 'reduce' });
  await page.addStyleTag({ content: '#mascot-bubble { display: none }' });
  const shot = (name: string, fullPage = true) => page.screenshot({ path: `/tmp/es3/${name}.png`, fullPage });
  await shot('cover', false);
  for (const id of ['sumario', 'apresentacao']) { await page.evaluate(`goTo('${id}')`); await page.waitForTimeout(300); await shot(id); }
  // Three topics with four parts each give twelve pictures, from t1-text to t3-quiz.
  for (const t of ['t1', 't2', 't3'])
    for (const part of ['text', 'part1', 'activities', 'quiz']) {
      await page.evaluate(`goTo('${t}-${part}')`);
      await page.waitForTimeout(300);
      await shot(`${t}-${part}`);
    }
  // The loop ended on the quiz of t3, so the text must be opened again before its phrase can be
  // tapped.
  await page.evaluate(`goTo('t3-text')`);
  await page.locator('[data-esp^="Los perros son mansos"]').tap();
  await page.waitForTimeout(300);
  await shot('popup', false);
  const big = await visitAs('Lia Marcador de Souza', '/livros/sorandel-2/8-9/espanhol/3-bimestre.html', { ...desktop, reducedMotion: 'reduce' });
  // Longer than the 1300 that options.ts sets for the mascot's welcome.
  await big.waitForTimeout(1800);
  await big.screenshot({ path: '/tmp/es3/d-cover.png' });
  await big.evaluate(`goTo('t2-part1')`);
  await big.waitForTimeout(300);
  await big.screenshot({ path: '/tmp/es3/d-t2.png', fullPage: true });
}, 120000);
