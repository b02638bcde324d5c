import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import { completeTask } from './completeTask';

test.each([
  [true, [{ taskId: '1' }]],
  [false, []],
])('two quick taps complete one task; answered well (%p) it leaves %p', async (ok, gone) => {
  const { store, sent } = storeForTest(async () => ({ ok, status: ok ? 200 : 500, data: {} }));
  const tap = (taskId: string) => completeTask({ taskId }, 'I did this', store);
  // Both taps start before an answer arrives. The second finds `deleteTaskFetching` set and
  // returns, so task 2 is neither sent nor removed, and a failed request leaves task 1 in place
  // too.
  await Promise.all([tap('1'), tap('2')]);
  expect(sent.filter(({ path }) => path.includes('careplan'))).toHaveLength(1);
  expect(dashboard.read(store.getState()).limitedDeleteArr).toEqual(gone);
});
