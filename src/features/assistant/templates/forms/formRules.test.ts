import { formatDecimals, handleDateChange, isoBirthday, validateEmail } from './formRules';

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
  ['312,40', '312.40'],
])('the amount %s is sent as %s', (typed, sent) => expect(formatDecimals(typed)).toBe(sent));

test('birthdays are written as they are typed', () => {
  expect(['01', '010', '01021990', '010219901'].map(handleDateChange)).toEqual([
    '01',
    '01/0',
    '01/02/1990',
    '01/02/1990',
  ]);
  expect([isoBirthday('01/02/1990'), isoBirthday('01/02')]).toEqual(['1990-01-02', undefined]);
});
