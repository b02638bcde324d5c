/*
 * Runs whole payment flows through a real store and checks what the selectors then return. The
 * first two tests sign a member in against the back end for tests, while the later ones give a
 * store fixed answers and look at what it sent. `ask` sends a request and resolves with how its
 * flow ended. Memory is cleared before each test, so no sign-in or form leaks into the next.
 */
import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { createStore } from '@/app/store';
import { storeForTest } from '@/app/storeForTest';
import { isAutomatic } from '@/member/payments/whatToPay';
import { login } from '@/session/login';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { ask } from '@/slices/flowMiddleware';
import { forgetAll } from '../../../sandbox/memory';
import { autopayRequest } from './autopay/autopayRequest';
import { saveMethod } from './methods/saveMethod';
import { getInvoices, getMethods, getPayments, getPlanDetail, getScheduledPayments } from './selectors';
import { InvoiceHistory, PaymentHistory, payment, SchedulePaymentHistory } from './state';

const { actions } = payment;
/**
 * Waits 50 ms of real time, so that work which outlasts an asked request can reach the store
 * before the test reads it.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 50));

/**
 * Signs in and loads what the tests build on. The order matters: the tokens come before any
 * request of the member, and the balance before the methods, because it brings the
 * `accountConfigId` that the request for methods sends.
 */
async function signIn(member: string) {
  const { send } = startBackEnd();
  const store = createStore(send);
  await storeAccessAndRefreshToken(tokensOf(member), store.dispatch, store.getState());
  await store.dispatch(login.actions.requestUserInterstitial());
  await ask(store, actions.accountBalanceRequest({}));
  await ask(store, actions.paymentMethodsRequest({}));
  return store;
}

beforeEach(forgetAll);

test('autopay is set up, skipped once, and removed, and every list follows', async () => {
  const store = await signIn('bea');
  // `plan` and `runs` are functions, so that each call reads the present state after another flow
  // has changed it.
  const plan = () => getPlanDetail(store.getState(), 'C1002') ?? { contractId: '' };
  const runs = () =>
    getScheduledPayments(store.getState())?.map(({ nextScheduledDate }) => nextScheduledDate);
  // The spaces around the address are deliberate: the plan must end up with the trimmed one.
  const form = { email: ' bea@example.com ', methodId: 'pm_C1002_1', hasConsented: true };
  expect(isAutomatic(plan())).toBe(false);
  expect(await ask(store, autopayRequest(plan(), form))).toMatchObject({ ended: 'succeeded' });
  await settle();
  expect(plan().scheduledAPO).toMatchObject({ enabled: 'Y', receiptEmailAddress: 'bea@example.com' });
  // The date of the first run is kept to compare with the one after the skip.
  const [first] = runs() ?? [];

  const { paymentScheduleId = '' } = plan().scheduledAPO ?? {};
  await ask(
    store,
    actions.updateApoRequest({ scheduleId: paymentScheduleId, contractId: 'C1002', suspendAPO: 'Y' }),
  );
  await settle();
  // Skipping moves the schedule on and doesn't empty it: there is still one run, but on another
  // date.
  expect(runs()).toHaveLength(1);
  expect(runs()).not.toEqual([first]);

  // Autopay uses this method, so deleting it fails for now. The same request is sent again at the
  // end, once autopay is gone.
  const change = { paymentMethodId: 'pm_C1002_1', contractId: 'C1002' };
  expect(await ask(store, actions.deletePaymentsRequest(change))).toMatchObject({ ended: 'failed' });
  // Puts an address in the state, so that the null expected after the removal proves that it was
  // cleared.
  store.dispatch(actions.changeAutoPayEmail('bea@example.com'));
  await ask(
    store,
    actions.deletePaymentApoRequest({ paymentScheduleId, contractId: 'C1002', source: 'auto' }),
  );
  await settle();
  expect([isAutomatic(plan()), runs(), payment.read(store.getState()).autoPayEmail]).toEqual([
    false,
    [],
    null,
  ]);
  await ask(store, actions.deletePaymentsRequest(change));
  await settle();
  expect(getMethods(store.getState(), 'C1002').map(({ lastFour }) => lastFour)).toEqual(['0127']);
});

test('past payments, bills and their documents come for every plan of the account', async () => {
  const store = await signIn('dina');
  await ask(store, PaymentHistory.actions.actionPaymentHistoryRequest({}));
  await ask(store, InvoiceHistory.actions.actionInvoiceHistoryRequest({}));
  await ask(store, SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
  const [payments, invoices] = [getPayments(store.getState()) ?? [], getInvoices(store.getState()) ?? []];
  // Sets ignore order and repeats, so only the kinds of product count, not the number of bills.
  expect(new Set(invoices.map(({ productType }) => productType))).toEqual(new Set(['Health', 'Dental']));
  expect(payments.every(({ invoiceId }) => invoices.some(invoice => invoice.invoiceId === invoiceId))).toBe(
    true,
  );
  const { invoiceId, contractId } = invoices[0] ?? {};
  await ask(store, actions.invoicePdfRequest({ invoiceId, contractId }));
  const { pdfBytes = '' } = payment.read(store.getState()).invoicePdfData ?? {};
  // The document arrives as base64; once decoded, a PDF starts with these characters.
  expect(atob(pdfBytes)).toMatch(/^%PDF-/);
});

// Each row holds a name, a request, the answer's data, how often it is sent and how it ends. A
// balance answer without `data` is asked for four times and still succeeds, while null is accepted
// at once.
test.each([
  ['a balance without data', actions.accountBalanceRequest({}), {}, 4, 'succeeded'],
  ['a balance of null', actions.accountBalanceRequest({}), { data: null }, 1, 'succeeded'],
  ['no methods', actions.paymentMethodsRequest({}), { data: null }, 3, 'failed'],
  ['no key', actions.getIdempotentRequest(), { data: {} }, 3, 'failed'],
])('%s is asked for again, but not for ever', async (_what, request, data, times, ended) => {
  const { ask: send, sent } = storeForTest(() => ({ ok: true, status: 200, data }));
  expect(await send(request)).toMatchObject({ ended });
  expect(sent).toHaveLength(times);
});

test('a new card is found at the plan’s account, even if the answer doesn’t identify it', async () => {
  const saved = { paymentMethodId: 'pm_9', lastFour: '1111' };
  const lists = { PaymentMethodResponses: [{ C1: [saved] }] };
  // Only paths with `/list` return the id `pm_9`. Saving answers with just the last four digits,
  // so the saved method has to come from the list.
  const { store, sent } = storeForTest(({ path }) => ({
    ok: true,
    status: 200,
    data: { data: path.includes('/list') ? lists : { lastFour: '1111' } },
  }));
  // Links contract C1 to account A1 without a request; the last expectation relies on it.
  store.dispatch(
    actions.accountBalanceSuccess({ planDetails: [{ contractId: 'C1', accountConfigId: 'A1' }] }),
  );
  const token = { id: 'tok_1', last4: '1111', brand: 'Visa', fundingType: 'credit' };
  const card = { contractId: 'C1', token, isPreferred: false, isAccount: false };
  expect(await saveMethod(store, card)).toEqual({ method: saved });
  await ask(store, actions.paymentMethodsRequest({}));
  expect(sent.at(-1)?.request).toEqual({ accountConfigId: 'A1' });
});
