import { formatDecimals, numberWithDecimal } from './formRules';

test.each([
  ['12.5', '12.50'],
  ['.5', '0.50'],
  ['5.', '5.00'],
  ['05', '0.5'],
  ['5', '5'],
])('the amount %s is sent as %s', (typed, sent) => expect(formatDecimals(typed)).toBe(sent));

test('an amount is written as it is typed', () => {
  expect([numberWithDecimal('$1,2.3456.7'), numberWithDecimal('12a')]).toEqual(['12.34', '12']);
});
