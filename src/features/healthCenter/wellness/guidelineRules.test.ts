/*
 * Checks how a guideline's text is split, how an age is counted and which guidelines fit a person.
 */
import { formatAge, guidelinesFor, parseDescriptionText } from './guidelineRules';

// The odd cases are a bullet at the end, which adds no empty point, a lead-in in lower case, a
// text that is nothing but a lead-in and so stays the title, and null.
test.each([
  ['A visit. Ask them about: • Sleep · Food •', 'A visit.', 'Ask them about:', ['Sleep', 'Food']],
  ['Recommended screenings include: • A • B', 'Recommended screenings include:', '', ['A', 'B']],
  ['Consulta. pregúntele sobre:• Sueño', 'Consulta.', 'pregúntele sobre:', ['Sueño']],
  [' Bone density, once ', 'Bone density, once', '', []],
  [null, '', '', []],
])('%j is read in its pieces', (text, title, separator, bulletPoints) =>
  expect(parseDescriptionText(text)).toEqual({ title, separator, bulletPoints }),
);

test('a birthday counts from its own day on, wherever the phone is', () => {
  // Months count from zero, so this is 4 March at 23:00, an hour before the birthday begins. The
  // age is still 25.
  expect(formatAge('2000-03-05', new Date(2026, 2, 4, 23))).toBe(25);
  expect(formatAge('2000-03-05', new Date(2026, 2, 5))).toBe(26);
  expect(formatAge(null)).toBeUndefined();
});

test('nobody is told of check-ups for another age or sex, and without an age only of those for all', () => {
  // One row without limits, one with a lower limit only, and one with both limits and a sex.
  const rows = [
    { description: 'all' },
    { description: 'grown', from: 18 },
    { description: 'women', from: 40, to: 74, sex: 'Female' as const },
  ];
  const named = (age: number | undefined, isMale: boolean) =>
    guidelinesFor(rows, age, isMale).map(({ description }) => description);
  expect(named(40, false)).toEqual(['all', 'grown', 'women']);
  expect(named(74, true)).toEqual(['all', 'grown']);
  expect(named(75, false)).toEqual(['all', 'grown']);
  expect(named(undefined, false)).toEqual(['all']);
});
