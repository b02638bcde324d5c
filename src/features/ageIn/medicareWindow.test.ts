import { medicareWindow } from './medicareWindow';

test.each([
  // Columns: date of birth, today, state, birthday, opens, closes, deadline, cover.
  ['06/14/1962', '2026-12-24', 'ahead', '2027-06-14', '2027-03-01', '2027-09-30', '2027-05-31', '2027-06-01'],
  ['1962-06-14', '2027-03-01', 'open', '2027-06-14', '2027-03-01', '2027-09-30', '2027-05-31', '2027-06-01'],
  ['1962-06-14', '2027-05-31', 'open', '2027-06-14', '2027-03-01', '2027-09-30', '2027-05-31', '2027-06-01'],
  ['1962-06-14', '2027-06-01', 'late', '2027-06-14', '2027-03-01', '2027-09-30', '2027-06-30', '2027-07-01'],
  ['1962-06-14', '2027-09-30', 'late', '2027-06-14', '2027-03-01', '2027-09-30', '2027-09-30', '2027-10-01'],
  [
    '1962-06-14',
    '2027-10-01',
    'missed',
    '2027-06-14',
    '2028-01-01',
    '2028-03-31',
    '2028-01-31',
    '2028-02-01',
  ],
  ['1962-06-14', '2028-02-29', 'again', '2027-06-14', '2028-01-01', '2028-03-31', '2028-02-29', '2028-03-01'],
  [
    '1962-06-14',
    '2028-04-01',
    'missed',
    '2027-06-14',
    '2029-01-01',
    '2029-03-31',
    '2029-01-31',
    '2029-02-01',
  ],
  // Born on the first of a month: the month before counts, even if it's in the previous year.
  ['1962-06-01', '2027-04-30', 'open', '2027-06-01', '2027-02-01', '2027-08-31', '2027-04-30', '2027-05-01'],
  ['1962-01-01', '2026-09-01', 'open', '2027-01-01', '2026-09-01', '2027-03-31', '2026-11-30', '2026-12-01'],
  // Born on February 29: there's no such day 65 years later.
  ['1964-02-29', '2029-01-31', 'open', '2029-02-28', '2028-11-01', '2029-05-31', '2029-01-31', '2029-02-01'],
])('born %s, on %s sign-up is "%s"', (born, today, state, birthday, opens, closes, deadline, cover) =>
  expect(medicareWindow(born, today)).toMatchObject({ state, birthday, opens, closes, deadline, cover }),
);

test('tasks are due with the first of their month, and without a birthday there are no dates', () => {
  expect(medicareWindow('1962-06-01', '2026-12-24')?.due).toEqual({ 3: '2027-02-01', 6: '2026-11-01' });
  expect(medicareWindow(undefined, '2026-12-24')).toBeUndefined();
});

test.each([
  // Columns: date of birth, today, earliest possible start, start of Part A when signing up today, and the last days
  // for choosing a medicine plan and a supplement.
  ['1962-06-14', '2026-12-25', '2027-06-01', '2027-06-01', '2027-09-30', '2027-11-30'],
  ['1962-06-14', '2027-08-10', '2027-06-01', '2027-06-01', '2027-09-30', '2028-02-29'],
  ['1961-04-25', '2026-12-25', '2026-04-01', '2026-06-01', '2027-03-31', '2027-07-31'],
  ['1961-04-25', '2027-03-31', '2026-04-01', '2026-09-01', '2027-05-31', '2027-09-30'],
])('born %s, on %s the other days are', (born, today, first, partA, plansUntil, supplementUntil) =>
  expect(medicareWindow(born, today)).toMatchObject({ first, partA, plansUntil, supplementUntil }),
);
