import { expect, test } from 'vitest';
import { largestShare, nearestCentre } from './place.ts';

// A short section that ends on screen, and the long one after it that fills most of the screen.
const sections = [
  { id: 'short', top: -100, bottom: 200 },
  { id: 'long', top: 200, bottom: 9000 },
];

test('where the reader is, by the share that shows and by the middle of the screen', () => {
  expect(largestShare(sections, 800)).toBe('short');
  expect(nearestCentre(sections, 800)).toBe('long');
  expect(largestShare([{ id: 'away', top: 900, bottom: 950 }], 800)).toBeUndefined();
  expect(nearestCentre([{ id: 'away', top: 900, bottom: 950 }], 800)).toBe('away');
});
