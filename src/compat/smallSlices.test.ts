/*
 * Exercises the small slices for the plan, the Medicare card, the other id card and support, each
 * over a stubbed service answer. The checks follow what a request, a success and a failure leave
 * in the state. For the card and support slices the point is that `data` goes back to an empty
 * record instead of disappearing.
 */
import { storeForTest } from '@/app/storeForTest';
import type { ServiceResponse } from '@/services/response';
import { myplan } from './myplan';
import { isSupportIn, support } from './olderSupport';
import { isMyIdCardIn, medicareIdCard, myidcard } from './otherIdCards';

const withStore = (answer: ServiceResponse) => storeForTest(() => answer);
const plan = { planName: 'Sample HMO' };

test('the plan and who is on it come from the plan’s record, and a failure says what went wrong', async () => {
  // The outer `data` is the body of the response and the inner one the record in it; only the
  // inner one is stored.
  const { store, ask } = withStore({ ok: true, status: 200, data: { data: plan } });
  await ask(myplan.actions.myplanRequest());
  expect(myplan.read(store.getState())).toMatchObject({ data: plan, fetching: false, error: null });

  // A second store is needed because `withStore` fixes its answer for good.
  const failing = withStore({ ok: false, problem: 'TIMEOUT_ERROR' });
  await failing.ask(myplan.actions.myplanRequestfordependents());
  expect(myplan.read(failing.store.getState()).dependentsError).toBe('TIMEOUT_ERROR');
});

test('a Medicare card needs status 200, and there is always a record to read', async () => {
  const answer: ServiceResponse = { ok: true, status: 200, data: { data: { id: 'M1' } } };
  const { store, ask } = storeForTest(() => answer);
  await ask(medicareIdCard.actions.medicareIdCardRequest({}));
  expect(medicareIdCard.read(store.getState()).data).toEqual({ id: 'M1' });
  // The answer is still `ok`, so it is the status alone that makes this a failure. The card stored
  // before is cleared as well.
  Object.assign(answer, { status: 204, problem: null });
  await ask(medicareIdCard.actions.medicareIdCardRequest({}));
  expect(medicareIdCard.read(store.getState())).toEqual({
    data: {},
    fetching: false,
    error: { problem: null },
  });

  // The initial `{}` counts as present, since the check is only for null.
  expect(isMyIdCardIn(store.getState())).toBe(true);
  store.dispatch(myidcard.actions.myIdCardSuccess({ id: 'C1' }));
  // A new request discards the card stored just before. No service belongs to this slice, so
  // `fetching` stays true.
  store.dispatch(myidcard.actions.myIdCardRequest());
  expect(myidcard.read(store.getState())).toEqual({ data: {}, fetching: true, error: null });
});

test('older support pages keep what came with status 200, and always have a record to read', async () => {
  const answer: ServiceResponse = { ok: true, status: 200, data: { data: { phone: '711' } } };
  const { store, ask } = storeForTest(() => answer);
  expect(isSupportIn(store.getState())).toBe(true);
  await ask(support.actions.supportRequest());
  expect(support.read(store.getState())).toEqual({ data: { phone: '711' }, fetching: false, error: null });
  // The stub returns this same object, so changing it in place changes the next answer.
  Object.assign(answer, { ok: false, status: 503, problem: 'SERVER_ERROR' });
  await ask(support.actions.supportRequest());
  expect(support.read(store.getState())).toEqual({ data: {}, fetching: false, error: 'SERVER_ERROR' });
});
