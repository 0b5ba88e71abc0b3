/*
 * Checks what is read from a media address alone: its kind, its YouTube player, the label of its
 * host, and whether it may be loaded.
 */
import { expect, test } from 'vitest';
import { buildYoutubeEmbed, detectSourceLabel, normalizeMediaKind, safeSource } from './block.ts';

// An ending counts only at the very end of the address, so `foto.jpg?v=2` is external. A declared
// kind is trimmed and lowercased, and kept even when it is unknown, like `mapa`.
test.each([
  [undefined, 'https://a.example/foto.JPG', 'image'],
  [undefined, 'https://a.example/foto.jpg?v=2', 'external'],
  [undefined, 'https://www.youtube.com/embed/abc', 'embed'],
  [' VIDEO ', 'https://a.example/x', 'video'],
  ['mapa', 'https://a.example/x', 'mapa'],
])('kind %s of %s is %s', (declared, source, kind) => {
  expect(normalizeMediaKind(declared, source)).toBe(kind);
});

test.each([
  ['https://youtu.be/a_b-1', 'https://www.youtube-nocookie.com/embed/a_b-1'],
  ['https://www.youtube.com/watch?v=a_b-1&t=3', 'https://www.youtube-nocookie.com/embed/a_b-1'],
  ['https://www.youtube.com/embed/x', 'https://www.youtube.com/embed/x'],
  ['https://www.youtube.com/watch', ''],
  ['https://notyoutube.com/watch?v=1', ''],
])('the player of %s', (source, player) => {
  expect(buildYoutubeEmbed(source)).toBe(player);
});

test('labels and addresses', () => {
  expect(
    ['https://www.iphan.gov.br/x', 'https://pt.wikipedia.org/x', 'https://a.example', ''].map(
      detectSourceLabel,
    ),
  ).toEqual(['Gov', 'Org', 'a.example', 'Web']);
  const page = 'https://biblioteca.example/livros/x.html';
  expect(safeSource('javascript:alert(1)', page)).toBe('');
  expect(safeSource('data:text/html,x', page)).toBe('');
  // A `data:` address passes only as an image and only with the picture flag.
  expect(safeSource('data:image/svg+xml,x', page, true)).toBe('data:image/svg+xml,x');
  expect(safeSource('../a.png', page)).toBe('https://biblioteca.example/a.png');
});
