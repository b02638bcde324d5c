/*
 * Runs the care plan slice in a test store whose service is a stub, and reads the outcome back
 * from the state. `ask` is awaited before each read, and `sent` shows how many requests reached
 * the stub. The tests cover an answer that fills two slices, a list that comes without a request,
 * and the text kept for a failure.
 */
import { storeForTest } from '@/app/storeForTest';
import { dashboard } from '@/member/dashboard';
import { setRoute } from '@/services/platform';
import { settings } from '@/session/settings';
import { carePlan } from './state';

test('one request for cards serves the newer and the older homes', async () => {
  setRoute('digital');
  const cards = { data: { tasks: [{ taskId: '1' }] } };
  const { store, ask, sent } = storeForTest(() => ({ ok: true, status: 200, data: cards }));
  await ask(carePlan.actions.getCarouselRequest({ page: 1 }));
  expect(sent).toHaveLength(1);
  expect(carePlan.read(store.getState()).carouselSuccess).toEqual(cards);
  expect(dashboard.read(store.getState()).carouselSuccess).toEqual(cards);
});

test('the fixed list needs no service', async () => {
  const { store, ask, sent } = storeForTest(() => ({ ok: false }));
  await ask(carePlan.actions.carePlanLimitedListRequest());
  const ids = carePlan.read(store.getState()).carePlanLimitedListSuccess?.map(({ taskId }) => taskId);
  expect(ids).toEqual(['00171', 'SELFSERVICE-40003', 'SELFSERVICE-40006', 'SELFSERVICE-40008']);
  expect(sent).toEqual([]);
});

// Only -2 has a wording of its own here. The string '7' and an absent code both fall back to the
// general service error.
test.each([
  [-2, 'Something went wrong'],
  ['7', 'Try later'],
  [undefined, 'Try later'],
])('reason code %p reads "%s"', async (responseCode, text) => {
  const { store, ask } = storeForTest(() => ({ ok: false, status: 500, data: { data: { responseCode } } }));
  const texts = {
    general: { serviceError: 'Try later' },
    serviceMsgs: { somethingWrong: 'Something went wrong' },
  };
  // The texts have to be in the store before the call fails, since the wording is taken from the
  // state.
  store.dispatch(settings.actions.contentManagementSuccess({ language: 'en', texts }));
  await ask(carePlan.actions.getCarePlanFilterRequest());
  expect(carePlan.read(store.getState()).carePlanFilterError).toBe(text);
});
