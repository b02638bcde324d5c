/*
 * Checks that typed amounts, with point or comma, get two decimals.
 */
import { formatDecimals } from './formRules';

test.each([
  ['12.5', '12.50'],
  ['.5', '0.50'],
  ['5.', '5.00'],
  ['312,40', '312.40'],
])('the amount %s is sent as %s', (typed, sent) => expect(formatDecimals(typed)).toBe(sent));
