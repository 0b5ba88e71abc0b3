/*
 * Checks the rules of turning by walking from the start through rows of steps, and by single large
 * turns.
 */
import { expect, test } from 'vitest';
import { facing, start, step, turnedBy, type Way } from './rules.ts';

/**
 * Must keep the order of the numbers that `facing` returns.
 */
const sides = ['front', 'right', 'back', 'left', 'top', 'bottom'];

// In the fourth row, `down` undoes the first `up`, but a second `up` in a row goes over the edge
// to the back.
test.for<[string, string]>([
  ['right right right right', 'left back right front'],
  ['left left', 'right back'],
  ['down down down up', 'top back top back'],
  ['up down up up', 'bottom front bottom back'],
  ['right up left', 'left bottom front'],
])('%s: what faces her is %s', ([ways, faces]) => {
  let turn = start;
  const seen = ways.split(' ').map((way) => {
    turn = step(turn, way as Way);
    return sides[facing(turn)];
  });
  expect(seen.join(' ')).toBe(faces);
});

test('a drag may end anywhere, also after many turns, and never puts a side on its head', () => {
  expect(facing(turnedBy(start, 0, 3600 + 90))).toBe(sides.indexOf('left'));
  expect(turnedBy(start, -500, 0).x).toBe(-68);
  expect(sides[facing(step(turnedBy(start, 10, 40), 'right'))]).toBe('back');
});
