import { formatDecimals, handleDateChange, isoBirthday, numberWithDecimal, validateEmail } from './formRules';

test.each([
  ['ada@example.com', true],
  ['ada@Example.com', false],
  ['ada @example.com', false],
  ['ada@e.com', false],
  ['ada@example', false],
])('the address %s is taken: %s', (address, isTaken) => expect(validateEmail(address)).toBe(isTaken));

test.each([
  ['12.5', '12.50'],
  ['.5', '0.50'],
  ['5.', '5.00'],
  ['05', '0.5'],
  ['5', '5'],
])('the amount %s is sent as %s', (typed, sent) => expect(formatDecimals(typed)).toBe(sent));

test('amounts and birthdays are written as they are typed', () => {
  expect([numberWithDecimal('$1,2.3456.7'), numberWithDecimal('12a')]).toEqual(['12.34', '12']);
  expect(['01', '010', '01021990', '010219901'].map(handleDateChange)).toEqual([
    '01',
    '01/0',
    '01/02/1990',
    '01/02/1990',
  ]);
  expect([isoBirthday('01/02/1990'), isoBirthday('01/02')]).toEqual(['1990-01-02', undefined]);
});
