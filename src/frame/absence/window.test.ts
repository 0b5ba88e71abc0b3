/*
 * Feeds made-up screen and view sizes to `reducedWindow` and compares the wording it returns,
 * where null means that nothing is reported.
 */
import { expect, test } from 'vitest';
import { reducedWindow } from './window.ts';

// The desk row of 620 by 600 lies exactly on both limits, 0.62 and 0.6; the comparison is a strict
// less-than, so it still gives null.
test.each([
  ['a phone held upright', true, [390, 844], [390, 760], null],
  ['its keyboard', true, [390, 844], [390, 380], null],
  ['on its side, the screen not yet', true, [390, 844], [844, 340], null],
  ['upright again, the screen not yet', true, [844, 390], [390, 760], null],
  ['half of a phone on its side', true, [844, 390], [422, 390], '50% da largura'],
  ['a window on a desk', false, [1000, 1000], [620, 600], null],
  ['a narrow window on a desk', false, [1000, 1000], [550, 1000], '55% x 100% da tela'],
])('%s', (_, touch, screen, view, metric) => {
  const size = ([width = 0, height = 0]: number[]) => ({ width, height });
  expect(reducedWindow({ touch, screen: size(screen), view: size(view) })).toBe(metric);
});
