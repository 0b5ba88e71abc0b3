/*
 * Tries readSwipe just inside and outside its limits: 61 pixels of travel open the menu and 60
 * don't, while 81 pixels of vertical drift make a scroll.
 */
import { expect, test } from 'vitest';
import { readSwipe } from './swipe.ts';

test.each([
  ['from the edge', [10, 300], [71, 300], false, 'open'],
  ['too short', [10, 300], [70, 300], false, null],
  ['from further in', [41, 300], [200, 300], false, null],
  ['a scroll', [10, 300], [200, 381], false, null],
  ['to the left', [300, 300], [239, 300], true, 'close'],
  ['to the right, when open', [10, 300], [200, 300], true, null],
])('%s', (_, [x, y], [toX, toY], isOpen, wish) => {
  expect(readSwipe({ x: x!, y: y! }, { x: toX!, y: toY! }, isOpen)).toBe(wish);
});
