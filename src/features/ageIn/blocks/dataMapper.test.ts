/*
 * Checks how `dataMapper` flattens the nested content of pages into cards. Each row of the table
 * has the parts of one page and the one card they should give. `toEqual` ignores keys that are
 * undefined, so the expected cards list only what has a value.
 */
import type { ContentNode } from '@/services/member/content';
import { dataMapper } from './dataMapper';

/**
 * Builds a part of a page. The role goes into `class`, by which the mapper picks its reader, and a
 * role without a reader adds nothing.
 */
const piece = (role: string, ...child: ContentNode[]): ContentNode => ({ attr: { class: role }, child });
const button = { attr: { href: 'https://example.com/call' }, child: [{ text: 'Call us' }] };

// The order of parts matters: "Call 711" first gives the number "711", then the button after it
// overwrites both the text and the number.
test.each<[string, ContentNode[], object]>([
  [
    'a line with an address of email',
    [piece('content2', { text: 'Write to Help@Example.com' })],
    { content2: 'write to help@example.com' },
  ],
  [
    'a line that ends with a number',
    [piece('content2', { text: '', child: [{ text: 'Call 1-800-555-0130' }] })],
    { buttonText: 'call 1-800-555-0130', phoneNumber: '1-800-555-0130' },
  ],
  [
    'a button after such a line',
    [piece('content2', { text: 'Call 711' }), piece('button1', button)],
    { buttonText: 'Call us', phoneNumber: 'Call us', buttonLink: 'https://example.com/call' },
  ],
  [
    'words that lead into others',
    [piece('content1', { child: [{ text: 'First.' }] }, { text: 'Then.' }), piece('unheard of')],
    { content1: 'First.', content: 'Then.' },
  ],
  ['an empty line', [piece('content2', { text: '' })], {}],
])('%s', (_name, child, card) => expect(dataMapper([{ body: { child } }])).toEqual([card]));

test('each page is a card, also an empty one, and no pages are none', () => {
  expect(dataMapper([{}, { visible: false, name: 'Advisor' }])).toEqual([
    {},
    { visible: false, pageTitle: 'Advisor' },
  ]);
  expect(dataMapper(undefined)).toEqual([]);
});
