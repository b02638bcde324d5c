/*
 * Checks that a first office to open is named only when all are closed with known hours; `toBe`
 * expects the very object passed in.
 */
import { clockIn, PLAN_ZONE } from '@/format/zones';
import { firstToOpen } from './firstToOpen';

const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** Open all day on the weekday this many days from now, every week. */
const opensIn = (days: number) => {
  // The remainder wraps past Saturday: on a Friday, four days ahead is (5 + 4) % 7 = 2, Tuesday.
  const dayOfWeek = DAYS[(clockIn(PLAN_ZONE).getDay() + days) % 7];
  return { state: 'DE', officeHours: [{ dayOfWeek, beginHour: '12:00 AM', endHour: '12:00 AM' }] };
};
const [today, soon, later] = [0, 2, 4].map(opensIn);

test.each([
  ['all are closed', [later, soon], soon],
  ['one is open', [later, today], undefined],
  ['one never closes', [later, { ...soon, open24Hours: true }], undefined],
  ['one tells no hours', [later, { ...soon, officeHours: undefined }], undefined],
  ['there is none', [], undefined],
])('where %s, it is known who opens first', (_where, offices, expected) => {
  expect(firstToOpen(offices.flatMap(office => office ?? []))).toBe(expected);
});
