/*
 * Checks the rules of the health center's state against a store with faked responses: what follows
 * a dismissal, which answers count as successes, and which answers are shared with other slices.
 * Each test asks for one action, waits for it to end and then reads the slices.
 */
import { storeForTest } from '@/app/storeForTest';
import { careManagement } from '@/member/careManagement';
import { dashboard } from '@/member/dashboard';
import { careLaunchpad } from './state';

const { deleteCareLaunchTaskRequest, actionCareLaunchInit, getCareLaunchScheduledCallsRequest } =
  careLaunchpad.actions;

const dismissal = { taskId: 'T1', instanceId: 'I1', status: 'Dismissed', comment: 'dismiss' };
const LIST = '/careplan/tasks';

// The rows are a success with a range, a success with an empty range, which skips the reload, and
// a failure, which changes nothing.
test.each([
  [true, [0, 30], [{ taskId: 'T1' }], [LIST]],
  [true, [], [{ taskId: 'T1' }], []],
  [false, [0, 30], [], []],
])(
  'a dismissal that the plan takes (%p) leaves the home and renews the list (%p)',
  async (ok, range, gone, renewed) => {
    // The same response answers each request, including the reload after a successful dismissal.
    const { store, ask, sent } = storeForTest(() => ({ ok, status: ok ? 200 : 500, data: { data: {} } }));
    await ask(deleteCareLaunchTaskRequest({ ...dismissal, range, selectedStatus: ['Available'] }));
    expect(dashboard.read(store.getState()).limitedDeleteArr).toEqual(gone);
    // Other paths are filtered out, so that only reloads of the list are compared.
    expect(sent.map(({ path }) => path).filter(path => path === LIST)).toEqual(renewed);
  },
);

// An empty `modules` array is enough to open the health center, but a missing one isn't, even with
// status 200.
test.each([
  [{ rulesData: { modules: [] } }, true],
  [{ rulesData: {} }, false],
  [{}, false],
])('the health center opens with %j: %p', async (data, isOpen) => {
  const { store, ask } = storeForTest(() => ({ ok: true, status: 200, data: { data } }));
  await ask(actionCareLaunchInit());
  expect(careLaunchpad.read(store.getState()).initSuccess !== null).toBe(isOpen);
});

const lists = { holidays: [], availableDates: [], memberPhoneNumbers: [], scheduleTimes: [] };

test.each([
  [lists, true],
  [{ ...lists, scheduleTimes: undefined }, false],
])('nurses have a calendar when all its lists are there, even empty ones: %j', async (data, isThere) => {
  const { store, ask } = storeForTest(() => ({ ok: true, status: 200, data: { data } }));
  await ask(careManagement.actions.actionNurseScheduleRequest());
  expect(careManagement.read(store.getState()).nurseScheduleSuccess !== null).toBe(isThere);
});

test('a call that the health center has asked for is known to the home, too', async () => {
  const data = { data: [{ appointmentId: '1' }] };
  const { store, ask } = storeForTest(() => ({ ok: true, status: 200, data }));
  await ask(getCareLaunchScheduledCallsRequest());
  // The whole body is kept, with its outer `data`, not just the inner array.
  expect(careLaunchpad.read(store.getState()).scheduledCallsSuccess).toEqual(data);
  expect(careManagement.read(store.getState()).scheduledCallsSuccess).toEqual(data);
});
