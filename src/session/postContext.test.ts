/*
 * Runs postContext on each of three routes with back ends that accept everything, and checks which
 * paths were sent, in which order, and that the route is afterwards the one it started from.
 */
import { storeForTest } from '@/app/storeForTest';
import { getRoute, setRoute } from '@/services/platform';
import { postContext } from './postContext';

test.each([
  ['digital', ['/interstitial/v1/usercontext']],
  ['legacy', ['/interstitial/v1/usercontext', '/member/context']],
  ['U65', ['/interstitial/v1/usercontext', '/member/context']],
] as const)('whoever is on the route "%s" can have their plan named at any time', async (route, told) => {
  // The empty object is enough: the call passes if response is present, whatever it holds.
  const { store, sent } = storeForTest(() => ({ ok: true, status: 200, data: { response: {} } }));
  setRoute(route);
  expect(await postContext(store, {})).toMatchObject({ ended: 'succeeded' });
  expect(sent.map(({ path }) => path)).toEqual(told);
  expect(getRoute()).toBe(route);
});
