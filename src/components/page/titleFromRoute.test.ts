/*
 * Checks which part of a route's data decides the page title, with English texts in the table and
 * Spanish ones in the last test.
 */
import { en } from '../../../sandbox/texts/en/en';
import { es } from '../../../sandbox/texts/es/es';
import { type TitledRoute, titleFromRoute } from './titleFromRoute';

// Rows with two candidates fix their order: a date wins over `claims`, while `fax`, not being a
// known contact type, gives way to it. An unknown key yields an empty string, not undefined.
test.each<[TitledRoute, string | undefined]>([
  [{ data: { date: '2024-03-01', title: 'claims' } }, 'March 2024 statement'],
  [{ addressTypeValue: 'Add Address' }, 'Add an address'],
  [{ addressTypeValue: 'Home', data: { title: 'claims' } }, 'Change an address'],
  [{ data: { label: [{ text: 'Hearing aids' }] } }, 'Hearing aids'],
  [{ data: { label: [{}] } }, 'What’s covered'],
  [{ data: { label: [] } }, undefined],
  [{ data: { type: 'mobile', title: 'claims' } }, 'Mobile phone'],
  [{ data: { type: 'fax', title: 'claims' } }, 'Claims'],
  [{ editEmerContact: 'email', messageCenterDynamicHeader: 'Drafts' }, 'Email address'],
  [{ editEmerContact: 'nobody knows' }, ''],
  [{ messageCenterDynamicHeader: 'Drafts' }, 'Drafts'],
  [{}, undefined],
])('a page opened with %j is titled %j', (route, title) => {
  expect(titleFromRoute(route, en, 'en')).toBe(title);
});

test('a month reads as its language writes it', () => {
  // The month follows the language argument, the words after it the texts, so both must be
  // Spanish.
  expect(titleFromRoute({ data: { date: '2024-03-01' } }, es, 'es')).toBe('marzo de 2024 estado de cuenta');
});
