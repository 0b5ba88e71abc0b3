/*
 * Calls the book's runtime core from inside the page, as another script would, and checks the
 * block order, the cover's host and where named slots land in a small detached parent.
 */
import { expect, inject, test } from 'vitest';
import { phone, useBrowser, visit } from '../help/browser.ts';

useBrowser();

test('other scripts find the blocks of a book and mount into named places, each once', async () => {
  const page = await visit('/livros/completo.html', { ...phone, baseURL: inject('sampleUrl') });
  const seen = await page.evaluate(() => {
    const core = globalThis.KLVBookRuntimeCore!;
    const parent = document.createElement('div');
    parent.innerHTML = '<i class="a"></i><i class="b"></i><i class="c"></i>';
    const slot = (name: string, options = {}) => core.ensureMountPoint(parent, name, options);
    // Selectors are tried in turn: the invalid one is passed over and .c wins before .a is
    // considered. The name is reduced to cover-mascot-toggle, so asking by that form returns the
    // same element.
    const first = slot(' Cover  Mascot Toggle! ', { beforeSelectors: ['<', '.c', '.a'] });
    // When no selector matches, the slot goes to the end of the parent.
    slot('last', { afterSelectors: ['.none'] });
    slot('after', { afterSelectors: ['.a'] });
    return {
      flow: core.getFlowBlocks().map(({ id }) => id),
      host: core.getCoverHost()?.className,
      again: slot('cover-mascot-toggle') === first,
      places: [...parent.children].map(
        (child) => child.getAttribute('data-klv-slot') ?? child.className,
      ),
    };
  });
  expect(seen.flow.slice(0, 3)).toEqual(['cover', 'sumario', 'apresentacao']);
  expect(seen.host).toContain('cover-inner');
  expect(seen.again).toBe(true);
  expect(seen.places).toEqual(['a', 'after', 'b', 'cover-mascot-toggle', 'c', 'last']);
});
