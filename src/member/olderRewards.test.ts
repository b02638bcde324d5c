import { storeForTest } from '@/app/storeForTest';
import { dashboard } from './dashboard';
import { o65rewards } from './olderRewards';

const { getO65RewardsRequest, rewardsRequest } = o65rewards.actions;

test.each([
  [getO65RewardsRequest(), 451, '451', { rewardsDataError: null }, true],
  [getO65RewardsRequest(), 500, null, { rewardsDataError: expect.any(String) }, true],
  [rewardsRequest(), 451, '451', { rewardsError: null }, false],
  [rewardsRequest(), 500, null, { rewardsError: expect.any(String) }, false],
])('%j that fails with %d', async (request, status, permission, failure, isReported) => {
  const { store, ask, sent } = storeForTest(({ path }) =>
    path.startsWith('/rewardsvc') ? { ok: false, status } : { ok: true, status: 200 },
  );
  await ask(request);
  expect(dashboard.read(store.getState()).delegatePermissionStatus).toBe(permission);
  expect(o65rewards.read(store.getState())).toMatchObject(failure);
  expect(sent.length > 1).toBe(isReported);
});
