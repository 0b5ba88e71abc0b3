/*
 * Checks how a book is judged published, by counting its lines or by its entry in the list, and
 * how its address becomes one key. Streams made in memory stand in for the server's answers.
 */
import { expect, test } from 'vitest';
import { hasPublishedLength, normalizeBookUrl } from './availability.ts';
import { resolveManifestBookAvailability } from '../../school/publication.ts';

const text = (lines: number, ending = '') =>
  new Response(Array<string>(lines).fill('<p>').join('\n') + ending).body;

test('a book of more than a thousand lines is published', async () => {
  // A thousand joined pieces hold 999 line breaks, and counting starts at 1, so this is exactly
  // 1000 lines; one more break passes the limit.
  expect(await hasPublishedLength(text(1000))).toBe(false);
  expect(await hasPublishedLength(text(1000, '\n'))).toBe(true);
  expect(await hasPublishedLength(null)).toBe(false);
});

test('a long book is not read to its end', async () => {
  let asked = 0;
  const endless = new ReadableStream({
    pull(controller) {
      asked += 1;
      controller.enqueue(new TextEncoder().encode('\n'.repeat(400)));
    },
  });
  expect(await hasPublishedLength(endless)).toBe(true);
  // The third chunk decides, with 1 + 3 * 400 = 1201 lines. The bound is looser because a stream
  // may pull ahead of its reader.
  expect(asked).toBeLessThan(6);
});

test.each([
  [{ published: false, lineCount: 5000 }, false],
  [{ published: true }, true],
  [{ lineCount: 1000 }, false],
  [{ lineCount: '1001' }, true],
  [{ lineCount: null }, false],
  [{ lineCount: 'muitas' }, undefined],
  [{}, undefined],
])('the list says %j', (entry, published) => {
  expect(resolveManifestBookAvailability(entry)).toBe(published);
});

test('a book has one name, however it is addressed', () => {
  const page = 'https://escola.example/index.html?klv-nav=library';
  const name = './livros/1-serie/artes/1-bimestre.html';
  expect(normalizeBookUrl(name, page)).toBe(name);
  expect(normalizeBookUrl(`https://escola.example${name.slice(1)}?v=2`, page)).toBe(name);
  expect(normalizeBookUrl('livros\\1-serie\\artes\\1-bimestre.html', page)).toBe(name);
  expect(normalizeBookUrl('', page)).toBe('');
});
