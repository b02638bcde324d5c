/*
 * Checks how `textRuns` splits one sentence with upper-case tags, a link and an unmatched closing
 * tag.
 */
import { textRuns } from './markup';

test('bold words and links of a sentence are pieces of their own, and a stray tag is nothing', () => {
  expect(textRuns('<B>Paid:</B> see <link="https://a.b/c">here</link>.</b>')).toEqual([
    { text: 'Paid:', isBold: true },
    { text: ' see ' },
    { text: 'here', link: 'https://a.b/c' },
    { text: '.' },
  ]);
});
