import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import type { Contract } from '@/services/member/session';
import { type Route, setRoute } from '@/services/platform';
import { noteReach } from '@/services/reach';
import type { ServiceResponse } from '@/services/response';
import { login } from '@/session/login';
import { resetMember } from '@/slices/actions';
import { useArrival } from './useArrival';

const ada: Contract = {
  app: 'digital',
  segment: 'Individual Under 65',
  partyId: 'P1',
  planInclude: 'Health',
};

/** A valid answer without any tasks for new members. */
const FOUND = { data: { found: true, UbypVisibilityAndDisplayResponse: { modules: [] } } };

function signIn(
  route: Route,
  contract = ada,
  response: ServiceResponse = { ok: true, status: 200, data: FOUND },
) {
  setRoute(route);
  const { store, sent } = storeForTest(() => response);
  store.dispatch(
    login.actions.requestUserInterstitialSuccess({
      response: { responseCode: '000' },
      user: { cipid: '1', loggedInPartyId: 'P1', role: ['MEM'] },
      mobileContracts: [contract],
      webContracts: [],
      delegations: [],
    }),
  );
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const openHome = async () => {
    sent.length = 0;
    const { unmount } = await renderHook(
      () => useArrival(route === 'digital' ? 'navredesign' : 'dashboard'),
      {
        wrapper,
      },
    );
    const asked = sent.map(({ path }) => path).sort();
    await act(async () => {});
    return { asked, unmount };
  };
  return { store, openHome, sent };
}

test('the home asks for everything at once and for nothing twice', async () => {
  const { openHome } = signIn('digital');
  const { asked } = await openHome();
  expect(asked).toEqual([
    '/accountmanagement/member',
    '/care-management-svc/eligibility',
    '/careplan/behavioralHealth',
    '/careplan/carouselCards',
    '/dashboard/accessRules',
    '/dashboard/contentItems',
    '/dashboard/homeContents',
    '/dashboard/planRenewals',
    '/pss/providers/lookup/networks',
    'messagecentersvc/getConversations',
    '{+classRoute}/init',
    '{+classRoute}/init',
  ]);
});

test('coming back asks again once something may have changed, another member for all', async () => {
  const { store, openHome } = signIn('digital');
  const first = await openHome();
  await first.unmount();
  const soon = await openHome();
  expect(soon.asked).toEqual([]);
  await soon.unmount();
  const task = { taskId: '1', instanceId: '1', status: 'Completed', comment: '' };
  await store.dispatch(dashboard.actions.deleteCarePlanTaskRequest(task));
  const again = await openHome();
  expect(first.asked.filter(path => !again.asked.includes(path))).toEqual([
    '/accountmanagement/member',
    '/care-management-svc/eligibility',
    '/pss/providers/lookup/networks',
  ]);
  await again.unmount();
  store.dispatch(resetMember('contractChange'));
  const others = await openHome();
  expect(others.asked).toEqual(first.asked);
  await others.unmount();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000);
  expect((await openHome()).asked).toEqual(again.asked);
  jest.restoreAllMocks();
});

test('who opens the home twice in a row does not send the first wave again', async () => {
  const { store, openHome } = signIn('digital');
  store.dispatch(dashboard.actions.accessRulesRequest({}));
  expect((await openHome()).asked).not.toContain('/dashboard/accessRules');
});

test('when everything is refused, each part fails for itself', async () => {
  const { store, openHome } = signIn('digital', ada, { ok: false, status: 500 });
  await openHome();
  expect(dashboard.read(store.getState())).toMatchObject({
    serviceError: null,
    carouselFetching: false,
    carouselError: { message: '' },
    planRenewalError: { response: { status: 500 } },
  });
});

test.each([
  ['CLIENT_ERROR', 1],
  ['SERVER_ERROR', 2],
])('where all answer %s, the home asks %s times within a while', async (problem, times) => {
  jest.useFakeTimers();
  const { openHome, sent } = signIn('digital', ada, { ok: false, problem });
  noteReach(problem);
  await openHome();
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  for (const part of ['carouselCards', 'getConversations'])
    expect(sent.filter(({ path }) => path.includes(part))).toHaveLength(times);
  jest.useRealTimers();
});
