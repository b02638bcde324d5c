import { getLinksFromCustom } from './links';
import { piecesOf, withClosings } from './markers';

const links = getLinksFromCustom([
  { link_id: 7, link_text: 'claim 012', native_link: ' /wps/ claims ' },
  { link_id: '12', link_text: '*rewards*', native_link: 'rewardsCenter' },
])?.values;

test('a text is told with bold words, links in the place of their ids, and phone numbers', () => {
  const text =
    '<welcome>See <link>007</link></welcome><br/>or *012*, 1-800-555-0100, *911*, $911.<script>x()</script>';
  expect(piecesOf(text, links)).toMatchObject([
    { text: 'See ' },
    // The words of this link contain the other link's id.
    { text: 'claim 012', link: { nativeLink: '/wps/claims' } },
    { text: '\nor ' },
    { text: 'rewards', isBold: true, link: { nativeLink: 'rewardsCenter' } },
    { text: ', ' },
    { text: '1-800-555-0100', isPhone: true },
    { text: ', ' },
    { text: '911', isPhone: true },
    { text: ', $' },
    { text: '911', isPhone: false },
    // Any other markup is shown as text.
    { text: '.<script>x()</script>' },
  ]);
});

test('an id inside a longer number is none', () => {
  const [first] = links ?? [];
  const text = 'CV700700, $1,007.00, KX1007, 90073: 007.';
  expect(piecesOf(text, first && [first]).flatMap(({ link }) => link?.linkText ?? [])).toEqual(['claim 012']);
});

test('the sign after a phone number stays beside it', () => {
  const pieces = withClosings(piecesOf('Call *988*, or 911.'));
  expect(pieces.map(({ text, closing = '' }) => text + closing)).toEqual([
    'Call ',
    '988,',
    ' or ',
    '911.',
    '',
  ]);
});
