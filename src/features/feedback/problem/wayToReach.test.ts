/*
 * Checks, with tables of inputs and results, how contact preferences and the time of a screenshot
 * are worded for a report.
 */
import { pictureReference } from './pictureReference';
import { contactLanguage, wayToReach } from './wayToReach';

const spoken = { type: 'preferenceSpoken', value: 'Spanish' };
const written = { type: 'preferenceWritten', value: 'English' };

// The third row has no types, so the position decides: the first entry is for letters, and the
// empty second one counts as unknown.
test.each([
  [[spoken, written], 'English', 'Spanish'],
  [[written], 'English', undefined],
  [[{ value: 'English' }, { value: '' }], 'English', undefined],
  [null, undefined, undefined],
])('%j is for letters %s, and for calls %s', (known, forLetters, forCalls) => {
  expect(contactLanguage(known, 'preferenceWritten')).toBe(forLetters);
  expect(contactLanguage(known, 'preferenceSpoken')).toBe(forCalls);
});

// Text messages come first in the list, yet the result is "Email and Text": the function sets the
// order, not the data.
test.each([
  [true, true, 'Email and Text'],
  [false, true, 'Text'],
  [true, false, 'Email'],
  [false, false, undefined],
])('email %s and text messages %s: %s', (email, text, way) =>
  expect(
    wayToReach([
      { type: 'myPlanSms', optIn: text },
      { type: 'myPlanEmail', optIn: email },
    ]),
  ).toBe(way),
);

// The digits become a number before they are cut, so "050" gives "50" and not "05".
test.each([
  ['005', '05'],
  ['050', '50'],
  ['123', '12'],
  ['999', '99'],
])('a picture that was taken at %s thousandths is filed with %s', (thousandths, filed) =>
  expect(
    pictureReference({ id: '1', fileName: 'page.png', processedDTTM: `2024-03-05T07:08:09.${thousandths}` }),
  ).toMatchObject({ createdTs: `2024-03-05 07:08:09.${filed}`, imageId: '1' }),
);
