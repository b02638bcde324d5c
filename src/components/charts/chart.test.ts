/*
 * Checks that `withinLimit` serves amounts in order and counts negative amounts, NaN and a missing
 * limit as 0.
 */
import { withinLimit } from './chart';

test.each([
  [[1200, 300], 1000, [1000, 0]],
  [[1000, 50], 1000, [1000, 0]],
  [[700, 500], 1000, [700, 300]],
  [[200, 300], 1000, [200, 300]],
  [[-20, 50], 1000, [0, 50]],
  [[Number.NaN, 50], 1000, [0, 50]],
  [[0, 50], 0, [0, 0]],
  [[20], undefined, [0]],
])('of %j, %s leaves room for %j', (amounts, limit, drawn) => {
  expect(withinLimit(amounts, limit)).toEqual(drawn);
});
