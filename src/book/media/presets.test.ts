/*
 * Checks that the named panels have a drawing, and that a preset's name must match exactly.
 */
import { expect, test } from 'vitest';
import { presetPicture } from './presets.ts';

test.each([
  'hispanophone-world',
  'abecedario-panel',
  'calendar-review',
  'ser-estar-board',
  'adjective-agreement',
  'family-tree',
  'routine-timeline',
])('the panel %s is drawn', (id) => {
  expect(presetPicture(`klv-svg:${id}`)).toMatch(/\.svg$|^data:image\/svg/);
});

test('a panel goes by its exact name; other addresses are none', () => {
  // Empty means a preset without a drawing; null, below, means that the source isn't a preset at
  // all.
  expect(presetPicture('klv-svg:Family-Tree')).toBe('');
  expect(presetPicture('klv-svg: family-tree')).toBe('');
  expect(presetPicture('KLV-SVG:family-tree')).toBeNull();
});
