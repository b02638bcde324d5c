/*
 * Checks which records from a back end yield a destination, given a navigation that has just
 * findCare and its relative key doctors. A link in `data` wins over one beside it, and anything
 * that is neither a web page nor a known key gives undefined.
 */
import { linkTarget } from './linkTarget';

const navigation = { keys: [{ mainKey: 'findCare', relativeKeys: ['doctors'], componentRoutes: [] }] };
const page = 'https://partner.test/offers';

test.each([
  [
    { link: page, contentKey: 'Wex' },
    { link: page, type: 'externalLink', partner: 'Wex' },
  ],
  [
    { data: { link: page }, contentKey: 'Wex' },
    { link: page, type: 'externalLink', partner: 'Wex' },
  ],
  [
    { taskId: '1', link: 'older', subCategory: 'linkIn', data: { link: 'doctors' } },
    { link: 'doctors', type: 'link' },
  ],
  [{ data: { url: page } }, { link: page, type: 'externalLink' }],
  [{ link: 'elsewhere' }, undefined],
  [{ link: 'javascript:alert(1)' }, undefined],
  [{ link: 'file:///etc/passwd' }, undefined],
  [{ link: '', data: null }, undefined],
  [undefined, undefined],
])('%j leads to %j', (given, expected) => {
  expect(linkTarget(given, navigation)).toEqual(expected);
});
