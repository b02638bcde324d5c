/*
 * Checks the rules with tables of good and bad values, then the cases where the number of
 * arguments, today's date or half-typed text matters. The clock is fixed for each test, because
 * the age checks count back from today.
 */
import { ValidationRules } from './ValidationRules';

const { validateTypeRules, BIRTHDAY, ZIPCODE } = ValidationRules;

// Months count from 0, so this is 23 December 2026. The afternoon hour shows that ages depend on
// the day and not on the time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23, 15, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [
    'EMAIL',
    ['ada@example.com', 'a.b+c@mail.example.org'],
    ['ada', 'ada@example', 'ada @example.com', 'a@b@c.com'],
  ],
  ['ZIPCODE', ['02134', '02134-1234'], ['0213', '02134-', '0213a']],
  ['PHONE', ['(202) 555-0143', '1 202 555 0143'], ['(202) 555-01', '202555014x', '2 202 555 0143']],
  ['DATE', ['02/29/2024'], ['02/29/2025', '2/3/2025', '13/01/2025']],
  ['USER_ID', ['ada.sample'], ['ada', '12345678', 'ada sample']],
  ['PASSWORD', ['Harbor2026'], ['harbor2026', 'HARBOR2026', 'HarborHouse', 'Harb26']],
])('%s tells sound values from broken ones', (type, sound, broken) => {
  // Collects the misjudged values, so a failure names them. A null for an unknown type would also
  // land in both lists.
  expect(sound.filter(value => validateTypeRules(type, value)?.length !== 0)).toEqual([]);
  expect(broken.filter(value => !validateTypeRules(type, value)?.length)).toEqual([]);
});

test('an empty field breaks no rule, two values are always judged, an unknown type has no rules', () => {
  expect(validateTypeRules('PASSWORD', '')).toEqual([]);
  expect(validateTypeRules('PASSWORD', '', '')).not.toEqual([]);
  // The user ID is found although its capitals differ, and the password meets every other required
  // rule.
  expect(validateTypeRules('PASSWORD', 'Ada.Sample1', 'ada.sample')).toEqual([
    expect.objectContaining({ description: 'Without your user ID', result: false, required: true }),
  ]);
  expect(validateTypeRules('SHOE_SIZE', '42')).toBeNull();
});

// Both limits are exclusive: exactly 1 year and exactly 130 years back are refused.
test.each([
  ['12/23/2025', false],
  ['12/22/2025', true],
  ['12/23/1896', false],
  ['12/24/1896', true],
  ['12/24/2026', false],
])('a birth date of %s lies 1 to 130 years back: %s', (date, lies) => {
  expect(BIRTHDAY.validateFutureDateRange(date, 1, 130)).toBe(lies);
});

test('who turns 18 today is of age', () => {
  expect([BIRTHDAY.isUnderAge('12/23/2008'), BIRTHDAY.isUnderAge('12/24/2008')]).toEqual([false, true]);
});

test('a ZIP code may be typed digit by digit', () => {
  // The first five are allowed; the others have too many digits, an early hyphen or a letter.
  const typed = ['', '0', '02134', '02134-', '02134-12', '02134-12345', '0213-', 'a'];
  expect(typed.filter(ZIPCODE.verifyValue)).toEqual(typed.slice(0, 5));
});
