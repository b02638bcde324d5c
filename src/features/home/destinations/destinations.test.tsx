import { act, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import { navigationRef } from '@/navigation/NavigationService';
import type { NavigationItem } from '@/services/member/configuration';
import type { Contract } from '@/services/member/session';
import { login } from '@/session/login';
import { exitOf } from './exitOf';
import { showCLP } from './showCLP';

const tap = async (text: string) => press(await screen.findByText(text));

test('a quick link leads to its groups, and a partner’s page opens only after a question', async () => {
  const { asked } = await signIn('ada');
  const countTold = () => asked.filter(call => call.includes('medcTracking')).length;
  const toldBefore = countTold();
  await tap('My care');
  await tap('Health');
  await tap('Discounts for members');
  await tap('No, go back');
  // The member is still on the same page.
  expect(screen.getByRole('tab', { name: 'Health' })).toBeSelected();

  await tap('Discounts for members');
  await tap('Yes, open the page');
  // One event for the quick link, and two for each press on the discounts and its answer.
  expect(countTold() - toldBefore).toBe(5);
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  expect([name, params]).toEqual(['WebViewPage', { responseURL: expect.stringMatching(/vaska365$/) }]);
  await act(() => navigationRef.goBack());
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

test.each<[string, Partial<Contract>, boolean, boolean]>([
  ['a health plan', { planInclude: 'Health' }, false, true],
  ['a dental plan', { planInclude: 'Dental' }, false, false],
  ['a plan that has not begun', { effectiveDate: '2999-01-01' }, false, false],
  ['somebody else’s plan', {}, true, false],
  ['somebody else’s Medicare plan', { segment: 'Medicare' }, true, true],
])('the care plan of %s', (_name, given, isHelper, isShown) => {
  const { store } = storeForTest(() => ({ ok: false }));
  const plan = { app: 'digital', partyId: 'P1', ...given };
  store.dispatch(
    login.actions.requestUserInterstitialSuccess({
      response: { responseCode: '000' },
      mobileContracts: isHelper ? [] : [plan],
      webContracts: [],
      delegations: isHelper ? [plan] : [],
    }),
  );
  expect(showCLP(store.getState())).toBe(isShown);
  store.dispatch(dashboard.actions.getConfigSuccess({ flags: { isTorvaGroup: true }, data: {} }));
  expect(showCLP(store.getState())).toBe(false);
});
