/*
 * Checks the pure functions behind a letter's texts and times, without a screen or a store.
 * Expected times in the first table go through `shown`, which formats a UTC instant in the
 * device's zone, so that table holds wherever the tests run.
 */
import { textOf } from '@/components/text/markup';
import { extractPTagText } from './extractPTagText';
import { ownWords } from './ownWords';
import { getDayAndTime, getDraftDayAndTime, sayDayAndTime } from './times';
import { topicOf } from './useTopicName';

// All tests run in the same time zone.
const shown = (utc: string) => getDraftDayAndTime(`${utc}Z`);

// Times without a zone are Eastern: 14:07 in March is 19:07 UTC, five hours on, but 09:00 in July
// is 13:00 UTC, four hours on, because of daylight saving time.
test.each([
  ['2024-03-05 14:07:09.123', shown('2024-03-05T19:07:09')],
  ['2024-07-01 09:00:00.000', shown('2024-07-01T13:00:00')],
  ['2024-12-31 23:30:00.000', shown('2025-01-01T04:30:00')],
  ['', ''],
  [undefined, ''],
  ['soon', ''],
])('%p in Eastern time is %p here', (time, own) => {
  expect(getDayAndTime(time)).toBe(own);
});

test('a draft’s time keeps the zone that it tells, and is else the device’s own', () => {
  expect(getDraftDayAndTime('2024-03-05T14:07:09')).toBe('03/05/24 02:07 PM');
  expect(shown('2024-03-05T14:07:09')).toBe(getDraftDayAndTime('2024-03-05T09:07:09-05:00'));
  expect(getDraftDayAndTime('2024-03-05T14:07:09', 'es')).toBe('5 mar 2024, 2:07\u00a0p.\u00a0m.');
  expect(getDraftDayAndTime('soon', 'es')).toBe('');
  expect(sayDayAndTime('2024-03-05T14:07:09', true)).toBe('March 5, 2024, 2:07 PM');
  // Null has to become an empty string first, for `new Date(null)` is a valid day in 1970.
  expect(getDraftDayAndTime(null)).toBe('');
});

test.each([
  ['<p>One</p><p> </p><p>&nbsp;</p><p class="x">Two <b>words</b></p><p>Three</p>', ['One', 'Two words']],
  ['<p class="x">One</p><span>Two</span>', ['Two']],
  ['<p>1 &lt; 2 &amp; &#233;t&#xe9;</p>', ['1 < 2 & été']],
  ['<p>&Eacute;l pidi&oacute; la apelaci&oacute;n&hellip;</p>', ['Él pidió la apelación…']],
  ['<script>"<p>no</p>"</script><!-- <p>no</p> --><p>Yes<img src=x onerror=alert(1)></p>', ['Yes']],
  ['<p></p>', []],
  ['Plain words', undefined],
])('%s reads %p', (markup, texts) => {
  expect(extractPTagText(markup)).toEqual(texts);
});

// The cut ends before the next `<`, so the closing tag survives. Without the label nothing is cut,
// not even after a semicolon.
test.each([
  ['<p>A page fails; ; The map; Incident Number: INC1; NPI Number: 2</p>', '<p>A page fails; ; The map</p>'],
  ['They moved; ; Incident Number: INC1;', 'They moved'],
  ['My incident; thank you', 'My incident; thank you'],
])('of %s the member reads what they wrote', (letter, words) => expect(ownWords(letter)).toBe(words));

test('text without markup stays as it is', () => {
  // 99999999 lies above 1114111, the largest code point, for which `String.fromCodePoint` would
  // throw.
  expect(textOf('3 < 4 and &what; &#99999999;')).toBe('3 < 4 and &what; &#99999999;');
});

test.each([
  ['Claim StatusXXX123', 'Claim Status'],
  ['Claim Status', 'Claim Status'],
  [undefined, ''],
])('the category %p is about %p', (category, topic) => expect(topicOf(category)).toBe(topic));
