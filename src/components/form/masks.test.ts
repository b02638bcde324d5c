import { masks } from './masks';

test.each([
  ['5551234567', '(555) 123-4567'],
  ['+1 555.123.4567', '(555) 123-4567'],
  ['(555) 123-45678', '(555) 123-4567'],
  // A number that is still being typed or mended stays as it is.
  ['555-12', '555-12'],
  ['(555) 13-4567', '(555) 13-4567'],
])('the phone number %s stands in its field as %s', (typed, shown) => {
  expect(masks.phone(typed)).toBe(shown);
});
