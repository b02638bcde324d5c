/*
 * Checks both directions between open pages and addresses: addressOf turns a navigation state into
 * a path, and pageAt turns the path back into a destination with its parameters. Both tests of
 * addressOf build their states with stateOf.
 */
import { addressOf, OPENED_BY, pageAt } from './addresses';
import { setRoutes } from './routeTable';

// Only the names count here, so the values can be null. pageAt looks them up in this shared table,
// which is empty until it is set.
setRoutes({
  signedOut: {},
  signedIn: {
    home: null,
    claims: null,
    benefits: null,
    interstitial: null,
    findCare: null,
    forceUpdate: null,
  },
});

/**
 * The same nesting that addressOf walks down: side, tab, then pages, with the newest last.
 */
const stateOf = (...routes: { name: string; params?: object }[]) => ({
  routes: [{ name: 'PrimaryStack', state: { routes: [{ name: 'dashboard', state: { routes } }] } }],
});
const home = { name: 'home' };

test.each([
  [[home], '/'],
  [[home, { name: 'claims', params: { originalKey: 'claims' } }], '/page/claims'],
  [[home, { name: 'benefits', params: { screen: 'dentalEducation' } }], '/page/benefits/dentalEducation'],
  [[home, { name: 'benefits', params: { screen: 'maternity' } }], '/page/benefits'],
  // Parameters about the member stay out of the address: it names the page below instead.
  [[home, { name: 'claims' }, { name: 'claims', params: { claimId: '2026-1' } }], '/page/claims'],
  [[home, { name: 'interstitial' }], '/'],
  // Its tab opens it without the home below.
  [[{ name: 'findCare' }], '/page/findCare'],
  // Before the home come terms and questions, which appear again by themselves.
  [[{ name: 'claims' }], '/'],
])('%j has the address %s, and that leads back to it', (pages, address) => {
  expect(addressOf(stateOf(...pages))).toBe(address);
  // "/page/benefits/dentalEducation" splits into "", "page", "benefits" and "dentalEducation". For
  // "/" the destination is undefined, which is also what pageAt returns.
  const [, , destination, screen] = address.split('/');
  expect(pageAt(new URL(address, 'https://plan.example'))).toEqual(
    destination && { destination, params: screen ? { screen } : {} },
  );
});

test.each([
  ['dentalEducation', '/open/teeth'],
  // The next person could open the link.
  ['maternity', '/page/benefits'],
])('a page with %s that a link has opened has the address %s', (screen, address) => {
  // cta_location would deny the page an address, but a page with OPENED_BY has one whatever its
  // other parameters.
  const params = { screen, cta_location: 'deeplink', [OPENED_BY]: '/open/teeth' };
  expect(addressOf(stateOf(home, { name: 'benefits', params }))).toBe(address);
});

test('an address names only pages that there are', () => {
  // Every plain object inherits "constructor", so the lookup must accept own names only.
  expect(pageAt(new URL('https://plan.example/page/constructor'))).toBeUndefined();
  expect(pageAt(new URL('calveravaska://page/claims'))).toBeUndefined();
});

test('no link opens a page that tells of something done', () => {
  const opened = (path: string) => pageAt(new URL(path, 'https://plan.example'));
  // Only the screen is dropped: the feature itself still opens, at its start.
  expect(opened('/page/claims/paymentConfirmation')).toEqual({ destination: 'claims', params: {} });
  expect(opened('/page/forceUpdate')).toBeUndefined();
});
