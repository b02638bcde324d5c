import { act, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { navigationRef } from '@/navigation/NavigationService';
import type { NavigationItem } from '@/services/member/configuration';
import { exitOf } from './exitOf';

const tap = async (text: string) => press(await screen.findByText(text));

test('a quick link leads to its groups, and a partner’s page opens only after a question', async () => {
  const { asked } = await signIn('ada');
  const countTold = () => asked.filter(call => call.includes('medcTracking')).length;
  const toldBefore = countTold();
  await tap('My care');
  await tap('Your health');
  await tap('Discounts for members');
  await tap('No, go back');
  // The member is where they were.
  expect(screen.getByRole('tab', { name: 'Your health' })).toBeSelected();

  await tap('Discounts for members');
  await tap('Yes, open the page');
  // The quick link, and twice the discounts with the answer.
  expect(countTold() - toldBefore).toBe(5);
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  expect([name, params]).toEqual(['WebViewPage', { responseURL: expect.stringMatching(/vaska365$/) }]);
  act(() => navigationRef.goBack());
});

const facts = { language: 'es', isPellar: false, partners: ['Onlife', 'Vaska365'] } as const;
const link = 'https://example.com/a';
const partner = 'https://ONLIFE.example.com/';

test.each<[string, Partial<NavigationItem>, object]>([
  ['a page of the app, with its link for the page', { type: 'link', link }, { key: 'any', screen: link }],
  ['a link in the member’s language', { link: { en: 'en', es: 'es' } }, { key: 'es' }],
  ['no link in the member’s language', { link: { en: 'en' } }, { key: '' }],
  ['the card that never asks', { key: 'vaskaDollarsCard', link, disclaimer: true }, { type: 'externalLink' }],
  ['care management on the web', { key: 'careManagement', link: '/#/careManagement' }, { by: 'webPage' }],
  [
    'care management in the app',
    { key: 'careManagement', type: 'link' },
    { by: 'router', key: 'careManagement' },
  ],
  ['a partner', { link: partner, disclaimer: true }, { by: 'partnerDisclaimer', partner: 'Onlife' }],
  ['the pharmacy', { key: 'medicalCosts', link, disclaimer: true }, { by: 'disclaimer', partner: 'prime' }],
  ['somebody else', { link, disclaimer: true }, { by: 'disclaimer', partner: 'generic' }],
])('%s', (_name, entry, expected) => {
  expect(exitOf({ key: 'any', ...entry }, facts)).toMatchObject(expected);
});

test('the second brand has no partners', () => {
  expect(exitOf({ key: 'any', link: partner }, { ...facts, isPellar: true }).by).toBe('router');
});
