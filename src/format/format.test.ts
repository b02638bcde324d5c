/*
 * Checks the formatters for dates, money, phone numbers, headings, tables and time zones, mostly
 * by comparing rows of input with the text expected for them. Where a result depends on the
 * machine's own time zone, the expected value is worked out in that zone too, so no particular one
 * is required. Unreadable input has rows as well, and ends as null, undefined or the text chosen
 * for a missing amount.
 */
import { format } from 'date-fns/format';
import { formatDate } from './formatDate';
import { formatPhoneNumber } from './formatPhoneNumber';
import { inStartCase } from './inStartCase';
import { formatMoney, parseMoney, readAmount } from './money';
import { readCsv } from './readCsv';
import { clockIn, isElsewhere, PLAN_ZONE, zonesIn } from './zones';

const newYork = { zone: 'America/New_York' };

// A zone only matters for text with a colon, so "2024-07-01" stays the same day even with New York
// given. February 29 exists in 2024 but not in 2023, hence the null.
test.each<[Parameters<typeof formatDate>, string | null]>([
  [['2024-03-05', 'MM/dd/yyyy'], '03/05/2024'],
  [['03/05/2024', 'yyyy-MM-dd'], '2024-03-05'],
  [['2024-01-01', 'long'], 'January 1, 2024'],
  [['2024-01-01', 'long', { language: 'es' }], '1 de enero de 2024'],
  [['2024-12-09', 'medium', { language: 'es' }], '9 dic 2024'],
  [['2024-03-05', 'weekday', { language: 'es' }], 'martes 5 de marzo'],
  [['2024-03-05T14:07', 'MM/dd/yy hh:mm aa', { language: 'es' }], '03/05/24 02:07\u00a0p.\u00a0m.'],
  // The date as it is written, not converted to the phone's time zone.
  [['2024-03-05T23:30:00-05:00', 'yyyy-MM-dd'], '2024-03-05'],
  [['2024-03-05T00:30:00.000Z', 'MM/dd/yyyy HH:mm'], '03/05/2024 00:30'],
  [['2024-07-01', 'MM/dd/yyyy', newYork], '07/01/2024'],
  [[new Date(2024, 1, 29), 'MM-dd-yyyy'], '02-29-2024'],
  [['2023-02-29', 'long'], null],
  [['pending', 'long'], null],
  [['', 'long'], null],
  [[null, 'long'], null],
])('formatDate(%j) is %j', (given, text) => expect(formatDate(...given)).toBe(text));

test('a moment written in another zone is told in the time of the phone, in winter and in summer', () => {
  // Five hours behind UTC, so this is 04:30:59.999Z in the next year. The seconds test the
  // rounding in `zoneOffset`: a difference of about -300.99998 minutes has to become -300.
  const winter = formatDate('2024-12-31 23:30:59.999', 'MM/dd/yy hh:mm aa', newYork);
  const summer = formatDate('2024-07-01 09:00:00.000', 'MM/dd/yy hh:mm aa', newYork);
  expect(winter).toBe(formatDate(new Date('2025-01-01T04:30:00Z'), 'MM/dd/yy hh:mm aa'));
  expect(summer).toBe(formatDate(new Date('2024-07-01T13:00:00Z'), 'MM/dd/yy hh:mm aa'));
});

// 1.005 * 100 is slightly below 100.5 in binary, and only the small addition in `inCents` brings
// it to 101 cents. -0.001 rounds to negative zero, which isn't below 0 and so gets no minus sign.
// `never` truncates: 1999.99 must not become $2,000.
test.each<[Parameters<typeof formatMoney>, string]>([
  [[1234.5], '$1,234.50'],
  [['1000000'], '$1,000,000.00'],
  [['$1,234.5'], '$1,234.50'],
  [[1.005], '$1.01'],
  [[0.1 + 0.2], '$0.30'],
  [[-1234.5], '-$1,234.50'],
  [[-0.001], '$0.00'],
  [[1234.5, { sign: '' }], '1,234.50'],
  [['1999.99', { cents: 'never' }], '$1,999'],
  [['1500.00', { cents: 'ifAny' }], '$1,500'],
  [[35.5, { cents: 'ifAny' }], '$35.50'],
  [['$35.5', { cents: 'asReceived' }], '$35.5'],
  [[0, { missing: 'Pending' }], '$0.00'],
  [[null, { missing: 'Pending' }], 'Pending'],
  [['', {}], ''],
  [['unlimited', { missing: 'Not available' }], 'Not available'],
])('formatMoney(%j) is %j', (given, text) => expect(formatMoney(...given)).toBe(text));

test('a text with an amount is read back as its number', () => {
  expect(['$1,234.50', ' -$5 ', '0', '', null, '12 visits'].map(parseMoney)).toEqual([
    1234.5,
    -5,
    0,
    undefined,
    undefined,
    undefined,
  ]);
});

// "1,250" fits the form with comma groups, where cents are optional. Groups separated by points
// need a comma after them, so "1.250,50" is read and "1.250" is not.
test.each([
  ['312,40', 312.4],
  ['312.4', 312.4],
  ['$1,250.00', 1250],
  ['1,250', 1250],
  ['1.250,50', 1250.5],
  ['1 250,5', 1250.5],
  ['312,', 312],
  [',5', 0.5],
  ['0', 0],
  // One dollar or a thousand? When in doubt, it isn't accepted.
  ['1.250', undefined],
  ['12.505', undefined],
  ['1,25,0', undefined],
  ['0,500', undefined],
  ['-5', undefined],
  ['.', undefined],
  ['', undefined],
])('the amount %j, as somebody wrote it, is %d', (typed, amount) => expect(readAmount(typed)).toBe(amount));

test('only complete phone numbers are written', () => {
  // The country code isn't stripped: with it there are eleven digits, and the result is null.
  expect(
    ['202-555-0143', '(202)5550143', 2025550143, '1-202-555-0143', '5550143', null].map(n =>
      formatPhoneNumber(n),
    ),
  ).toEqual(['(202) 555-0143', '(202) 555-0143', '(202) 555-0143', null, null, null]);
  expect(formatPhoneNumber('2025550143', '000-000-0000')).toBe('202-555-0143');
});

test('a table keeps its accents, commas and quotes, and no name in it runs as a formula', () => {
  // Amounts such as -35.00 and +1.5% begin like formulas but have to stay numbers. A quoted cell
  // is judged by its start alone, so "=fine" after a comma inside the quotes is left as it is.
  const table = [
    'Provider,Service,You owe',
    '"Clínica Peña, S.A.","An ""easy"" visit, =fine",-35.00',
    '=HYPERLINK("http://x.example"),@SUM(A1),+1.5%',
    '"=1+1, see",-,"-$1,200.00"',
  ].join('\r\n');
  const read = readCsv(Buffer.from(table).toString('base64'));
  expect(read?.slice(1).split('\r\n')).toEqual([
    'Provider,Service,You owe',
    '"Clínica Peña, S.A.","An ""easy"" visit, =fine",-35.00',
    `'=HYPERLINK("http://x.example"),'@SUM(A1),+1.5%`,
    `"'=1+1, see",-,"-$1,200.00"`,
  ]);
  expect(read?.charCodeAt(0)).toBe(0xfeff);
});

// In "aboutMRIScan" the run of capitals gives back its S, because a small letter follows it, which
// leaves "MRI" and "Scan".
test.each([
  ['yourVisit', 'Your Visit'],
  ['the_office-2', 'The Office 2'],
  ['aboutMRIScan', 'About MRI Scan'],
  ['COPD', 'COPD'],
  ['crohn’s disease', 'Crohn’s Disease'],
  ['', ''],
])('a name without words of its own, %s, is written as %s', (name, heading) =>
  expect(inStartCase(name)).toBe(heading),
);

test('the clock of a place shows its own day and hour, and a phone knows whether it is there', () => {
  // At this moment New York is at UTC-5, Honolulu at UTC-10 and Kiritimati at UTC+14, so the
  // places disagree even about the year.
  const newYear = new Date('2027-01-01T04:30:00Z');
  const shown = (zone: string) => format(clockIn(zone, newYear), 'yyyy-MM-dd HH:mm');
  expect([PLAN_ZONE, 'Pacific/Honolulu', 'Pacific/Kiritimati'].map(shown)).toEqual([
    '2026-12-31 23:30',
    '2026-12-31 18:30',
    '2027-01-01 18:30',
  ]);
  const own = Intl.DateTimeFormat().resolvedOptions().timeZone;
  expect(isElsewhere([own])).toBe(false);
  // No phone is in both of these zones.
  expect(['Pacific/Pago_Pago', 'Pacific/Kiritimati'].some(zone => isElsewhere([zone]))).toBe(true);
  // One zone that matches the phone's is enough, as a place counts as elsewhere only if all its
  // possible zones differ.
  expect(isElsewhere(['Pacific/Kiritimati', own])).toBe(false);
  expect([zonesIn('KX'), zonesIn('XX'), zonesIn('fl')]).toEqual([
    [PLAN_ZONE],
    [],
    [PLAN_ZONE, 'America/Chicago'],
  ]);
});
