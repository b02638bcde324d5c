/*
 * Checks what each mask makes of typed text, through the `masks` table that fields choose from by
 * name. Text that fits no pattern has to come back unchanged.
 */
import { masks } from './masks';

test.each([
  ['2025550143', '(202) 555-0143'],
  ['+1 202.555.0143', '(202) 555-0143'],
  // Numbers that are incomplete, being corrected or foreign are left alone.
  ['555-12', '555-12'],
  ['(555) 13-4567', '(555) 13-4567'],
  ['+44 20 7946 0958', '+44 20 7946 0958'],
])('the phone number %s stands in its field as %s', (typed, shown) => {
  expect(masks.phone(typed)).toBe(shown);
});

test.each([
  ['cardNumber', '4111-1111x1', '4111 1111 1'],
  ['cardNumber', '4111', '4111'],
  ['expiry', '0929', '09/29'],
  ['expiry', '9/29', '9/29'],
] as const)('a %s typed as %j stands as %j', (mask, typed, shown) => {
  expect(masks[mask](typed)).toBe(shown);
});

// "198" gets no slash because 19 is no month, which leaves room for a date that starts with its
// year.
test.each([
  ['030', '03/0'],
  ['03051980', '03/05/1980'],
  ['3/5/1980', '3/5/1980'],
  ['198', '198'],
])('the date %s stands in its field as %s', (typed, shown) => {
  expect(masks.date(typed)).toBe(shown);
});
