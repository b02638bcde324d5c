import AsyncStorage from '@react-native-async-storage/async-storage';
import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { createStore } from '@/app/store';
import { dashboard } from '@/member/dashboard';
import { holdUntil, unsettledOf } from '@/member/payments/heldPayments';
import { readItems } from '@/native/storage/userDefaults';
import { captureOperations } from '@/services/member/paymentCapture';
import type { PaymentMethodRecord } from '@/services/member/payments';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { signOut } from '@/session/signOut';
import { storeAccessAndRefreshToken } from '@/session/tokenPair';
import { memberOf } from '../../../../sandbox/members/accounts';
import { day, writtenDay } from '../../../../sandbox/members/days';
import { forgetAll, memoryOf } from '../../../../sandbox/memory';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { booksToChange } from '../../../../sandbox/payments/books';
import { keepToken } from '../../../../sandbox/payments/processor';
import { isPlanned } from '../rules/confirmation';
import { type PaymentOrder, today } from '../rules/order';
import { getMethods } from '../selectors';
import { PaymentHistory, payment, SchedulePaymentHistory } from '../state';
import { endOfEntries } from './findPayment';
import { pay, resumePayment } from './pay';

const CAPTURE = 'POST /member/payments/capture';
const LATER = writtenDay(day({ months: 6 }));
const card: PaymentMethodRecord = { paymentMethodId: 'pm_C1002_1', brand: 'Mastercard', lastFour: '0016' };

async function openTab(userId = 'bea') {
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  const signIn = async () => {
    await storeAccessAndRefreshToken(tokensOf(userId), store.dispatch, store.getState());
    await store.dispatch(login.actions.requestUserInterstitial());
    store.dispatch(login.actions.changeSelectedContract(0));
    await store.dispatch(settings.actions.initSession());
    await store.dispatch(payment.actions.accountBalanceRequest({}));
  };
  await signIn();
  const plans = () => payment.read(store.getState()).accountBalance?.planDetails ?? [];
  const order = (changes: Partial<PaymentOrder['lines'][number]> = {}): PaymentOrder => ({
    source: 'makeaPayment',
    lines: plans().map(plan => ({ plan, amount: 27.4, date: today(), method: card, ...changes })),
  });
  return { ...backEnd, store, signIn, plans, order };
}

function booksOf(userId: string) {
  const member = memberOf(userId);
  return member ? booksToChange({ member, memory: memoryOf(member) }) : [];
}

/** This test's payments in the plan's records. */
function booked(userId = 'bea') {
  return booksOf(userId)
    .flatMap(({ payments, schedules }) => [...payments, ...schedules])
    .flatMap(entry =>
      entry.idempotencyKey ? ('amountPaid' in entry ? entry.amountPaid : entry.amountToPay) : [],
    );
}

const spoil = (fault: Partial<Misbehaviour>, operation = 'getQuickPayConfirmation') =>
  orderMisbehaviour({ operation, once: true, ...fault });

afterEach(() => jest.restoreAllMocks());
beforeEach(async () => {
  forgetAll();
  behaveWell();
  await AsyncStorage.clear();
});

test('a payment moves the money, and every page names what is left', async () => {
  const { store, order, plans } = await openTab();
  expect(await resumePayment(store, plans())).toEqual({ ended: 'notPaid' });
  const outcome = await pay(store, order({ amount: 7.4 }));
  expect(outcome).toMatchObject({ ended: 'paid', payments: [{ paymentAmount: '$7.40' }] });
  expect(booked()).toEqual([7.4]);
  expect(payment.read(store.getState()).confirmationData).toMatchObject({
    amount: 7.4,
    confirmationNumber: expect.stringMatching(/^CV/),
  });
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(plans()[0]?.planAmountDue).toBe(20);
  expect(dashboard.read(store.getState()).accountBalanceSuccess?.totalBalanceAmtDue).toBe(20);
  expect(await pay(store, order({ amount: 20 }))).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([20, 7.4]);
  // The device doesn't store anything permanently.
  expect((await readItems('payment ')).size).toBe(0);
});

test('a second tap does nothing', async () => {
  const { store, order } = await openTab();
  const outcomes = await Promise.all([pay(store, order()), pay(store, order())]);
  expect(outcomes.map(({ ended }) => ended)).toEqual(['paid', 'running']);
  expect(booked()).toEqual([27.4]);
});

test('a payment waits while the assistant may be taking another one', async () => {
  const { store, order } = await openTab();
  let answer = () => {};
  const answered = holdUntil(new Promise<void>(resolve => (answer = resolve)));
  expect(await pay(store, order())).toEqual({ ended: 'running' });
  answer();
  await answered;
  expect(await pay(store, order())).toMatchObject({ ended: 'paid' });
});

test.each<[string, Partial<Misbehaviour>]>([
  ['breaks off', { done: true, broken: true }],
  ['is an error of a gateway', { done: true, status: 504 }],
])('an answer that %s is looked up', async (_how, fault) => {
  const { store, order } = await openTab();
  spoil(fault);
  expect(await pay(store, order())).toMatchObject({ ended: 'paid', payments: [{ amountPaid: 27.4 }] });
  expect(booked()).toEqual([27.4]);
});

test('a lost payment is not offered again until the history tells of it, and a retry pays nothing twice', async () => {
  const { store, order, plans } = await openTab();
  spoil({ done: true, status: 503 });
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  expect(await pay(store, order())).toEqual({ ended: 'notKnown' });
  expect(await pay(store, order())).toEqual({ ended: 'notKnown' });
  behaveWell();
  expect(await resumePayment(store, plans())).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4]);
});

test('after a time-out the same key tries again, while the first request still arrives', async () => {
  const { store, order, hold } = await openTab();
  Object.assign(captureOperations.getQuickPayConfirmation, { timeLimit: 200 });
  const arrive = hold(CAPTURE);
  expect(await pay(store, order())).toEqual({ ended: 'notFound' });
  Object.assign(captureOperations.getQuickPayConfirmation, { timeLimit: undefined });
  expect(booked()).toEqual([]);
  const retry = pay(store, order());
  arrive();
  expect(await retry).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4]);
});

test('two tabs with the same bill pay it once, in any order', async () => {
  const [one, other] = [await openTab(), await openTab()];
  await resumePayment(one.store, one.plans());
  await resumePayment(other.store, other.plans());
  expect(await pay(one.store, one.order())).toMatchObject({ ended: 'paid' });
  expect(await pay(other.store, other.order())).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4]);
});

test('a bill that may have been paid together with another one is not paid alone', async () => {
  const { store, plans } = await openTab('dina');
  const lineOf = (contractId: string) => ({
    plan: plans().find(plan => plan.contractId === contractId) ?? { contractId },
    amount: 20,
    date: today(),
    method: { paymentMethodId: `pm_${contractId}_1` },
  });
  const [together, alone] = [['C1004', 'C1024'], ['C1024']].map(ids => ids.map(lineOf));
  spoil({ done: true, status: 503 }, 'getPayInAdvanceConfirmation');
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  expect(await pay(store, { source: 'advance', lines: together ?? [] })).toEqual({ ended: 'notKnown' });
  expect(await pay(store, { source: 'quickPay', lines: alone ?? [] })).toEqual({ ended: 'notKnown' });
  behaveWell();
  expect(await pay(store, { source: 'quickPay', lines: alone ?? [] })).toMatchObject({ ended: 'paid' });
  expect(booked('dina')).toEqual([20, 20]);
});

describe('two bills', () => {
  async function openBoth() {
    const { store, plans } = await openTab('dina');
    return (...ids: string[]) => {
      const lines = ids.map(contractId => ({
        plan: plans().find(plan => plan.contractId === contractId) ?? { contractId },
        amount: 20,
        date: today(),
        method: { paymentMethodId: `pm_${contractId}_1` },
      }));
      return pay(store, { source: ids.length > 1 ? 'advance' : 'quickPay', lines });
    };
  }

  test('one whose key has paid the other alone is not told as paid, and still is', async () => {
    const payFor = await openBoth();
    spoil({ status: 503 }, 'getPayInAdvanceConfirmation');
    expect(await payFor('C1004', 'C1024')).toEqual({ ended: 'notFound' });
    spoil({ done: true, status: 503 });
    orderMisbehaviour({ operation: 'paymentHistory', status: 500, after: 1 });
    expect(await payFor('C1004')).toEqual({ ended: 'notKnown' });
    behaveWell();
    for (const contractId of ['C1024', 'C1004'])
      expect(await payFor(contractId)).toMatchObject({ ended: 'paid', payments: [{ contractId }] });
    expect(booked('dina')).toEqual([20, 20]);
  });

  test('that were sent together, without an answer, can be sent together again', async () => {
    const payFor = await openBoth();
    spoil({ status: 503 }, 'getPayInAdvanceConfirmation');
    expect(await payFor('C1004', 'C1024')).toEqual({ ended: 'notFound' });
    expect(await payFor('C1004', 'C1024')).toMatchObject({ ended: 'paid' });
    expect(booked('dina')).toEqual([20, 20]);
  });

  test('that were sent one by one, without an answer, are not paid together before that is known', async () => {
    const payFor = await openBoth();
    for (const contractId of ['C1004', 'C1024']) {
      spoil({ status: 503 });
      expect(await payFor(contractId)).toEqual({ ended: 'notFound' });
    }
    expect(await payFor('C1004', 'C1024')).toEqual({ ended: 'notKnown' });
    for (const contractId of ['C1024', 'C1004'])
      expect(await payFor(contractId)).toMatchObject({ ended: 'paid', payments: [{ contractId }] });
    expect(booked('dina')).toEqual([20, 20]);
  });
});

test('a bill that was looked at together with another one is still open when that one is paid alone', async () => {
  const { store, plans } = await openTab('dina');
  const payOne = (contractId: string) => {
    const plan = plans().find(plan => plan.contractId === contractId) ?? { contractId };
    const method = { paymentMethodId: `pm_${contractId}_1` };
    return pay(store, { source: 'quickPay', lines: [{ plan, amount: 20, date: today(), method }] });
  };
  await resumePayment(store, plans());
  for (const contractId of ['C1004', 'C1024'])
    expect(await payOne(contractId)).toMatchObject({ ended: 'paid', payments: [{ contractId }] });
  expect(booked('dina')).toEqual([20, 20]);
});

test('a bill that somebody has paid elsewhere meanwhile is not paid again', async () => {
  const { store, order, plans } = await openTab();
  const seen = order();
  await resumePayment(store, plans());
  const elsewhere = await openTab();
  await AsyncStorage.clear();
  expect(await pay(elsewhere.store, elsewhere.order())).toMatchObject({ ended: 'paid' });
  expect(await pay(store, seen)).toEqual({ ended: 'changed' });
  expect(booked()).toEqual([27.4]);
  expect(plans()[0]?.planAmountDue).toBe(0);
});

test('a page that is loaded anew while the money moves pays nothing again', async () => {
  const before = await openTab();
  const answer = before.hold(CAPTURE);
  void pay(before.store, before.order());
  await new Promise(resolve => setTimeout(resolve, 50));
  const after = await openTab();
  expect(await resumePayment(after.store, after.plans())).toEqual({ ended: 'notFound' });
  expect(await unsettledOf(after.plans())).toEqual(['C1002']);
  answer();
  expect(await pay(after.store, after.order())).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4]);
  expect(await unsettledOf(after.plans())).toEqual([]);
  expect(JSON.stringify(await AsyncStorage.getAllKeys())).not.toContain(after.plans()[0]?.invoiceId);
});

test('a payment that never came is given up after some minutes', async () => {
  const { store, order, plans } = await openTab();
  spoil({ status: 503 });
  expect(await pay(store, order())).toEqual({ ended: 'notFound' });
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  expect(await unsettledOf(plans())).toEqual([]);
  expect(await resumePayment(store, plans())).toEqual({ ended: 'notPaid' });
  later.mockRestore();
});

test('of two payments with one key the first is taken, and the other page says so', async () => {
  const [one, other] = [await openTab(), await openTab()];
  for (const { store, plans } of [one, other]) await resumePayment(store, plans());
  await pay(one.store, one.order({ amount: 5 }));
  await pay(other.store, other.order({ amount: 7 }));
  expect(booked()).toEqual([5]);
  expect(payment.read(one.store.getState()).confirmationData).toMatchObject({
    amount: 5,
    notTaken: undefined,
  });
  expect(payment.read(other.store.getState()).confirmationData).toMatchObject({ amount: 5, notTaken: 7 });
});

test('a bank’s refusal that nobody was told of is not repeated to another card', async () => {
  const { store, order } = await openTab();
  const refused = { paymentMethodId: 'pm_C1002_2', lastFour: '0127' };
  spoil({ done: true, status: 503 });
  expect(await pay(store, order({ method: refused }))).toEqual({ ended: 'notFound' });
  expect(await pay(store, order())).toMatchObject({ ended: 'paid', payments: [{ lastFour: '0016' }] });
  expect(booked()).toEqual([27.4]);
});

/** Schedules a payment for a later day, and returns the order that changes it. */
async function planned(changes: Parameters<Awaited<ReturnType<typeof openTab>>['order']>[0]) {
  const tab = await openTab();
  const outcome = await pay(tab.store, tab.order({ date: LATER }));
  const paymentScheduleId = outcome.ended === 'paid' ? outcome.payments[0]?.paymentScheduleId : '';
  return { ...tab, change: { ...tab.order(changes), paymentScheduleId, email: 'bea@example.com' } };
}

test.each<[string, Partial<Misbehaviour>, string]>([
  ['fails', { status: 500 }, 'notKnown'],
  ['is refused', { status: 400 }, 'refused'],
  ['is refused in a good answer', { refuses: true }, 'refused'],
  ['is answered by a web page', { html: true }, 'notKnown'],
  ['is refused though the list has it', { status: 400, done: true }, 'paid'],
  ['arrives without an answer', { status: 500, done: true }, 'paid'],
])('a change of nothing but the card that %s is told by the list', async (_how, fault, ended) => {
  const method = { paymentMethodId: 'pm_C1002_2', lastFour: '0127' };
  const { store, change } = await planned({ date: LATER, method });
  spoil(fault, 'updateScheduledPayment');
  expect(await pay(store, change)).toMatchObject({ ended });
  const [schedule] = booksOf('bea')[0]?.schedules ?? [];
  expect(schedule?.lastFour).toBe(ended === 'paid' ? '0127' : '0016');
});

test('a change that the plan confirms is not denied because its list is behind', async () => {
  const { store, change } = await planned({ date: LATER, amount: 9 });
  const [schedule] = booksOf('bea')[0]?.schedules ?? [];
  Object.defineProperty(schedule, 'amountToPay', { get: () => 27.4, set: () => {}, enumerable: true });
  expect(await pay(store, change)).toMatchObject({ ended: 'paid' });
});

test('a scheduled payment that was canceled elsewhere is told as such when it is changed', async () => {
  const { store, change } = await planned({ date: LATER, amount: 9 });
  booksOf('bea')[0]?.schedules.pop();
  expect(await pay(store, change)).toEqual({ ended: 'notPlanned' });
});

test.each<[string, 'pays' | 'refuses', object]>([
  ['takes', 'pays', { ended: 'paid', payments: [{ confirmationNumber: expect.stringMatching(/^CV/) }] }],
  ['turns down', 'refuses', { ended: 'refused', wasPlanned: true }],
])(
  'a planned payment that is set for today is told as what the bank does: it %s it',
  async (_what, conduct, end) => {
    const { store, order, change } = await planned({ amount: 12.3 });
    const method = {
      paymentMethodId: keepToken({ brand: 'Visa', lastFour: '4242', conduct }),
      lastFour: '4242',
    };
    store.dispatch(payment.actions.tempStripeToken([method]));
    const outcome = await pay(store, { ...change, lines: order({ amount: 12.3, method }).lines });
    expect(outcome).toMatchObject(end);
    const { confirmationData, tempToken } = payment.read(store.getState());
    if (outcome.ended === 'paid') expect(confirmationData && isPlanned(confirmationData)).toBe(false);
    expect(tempToken).toBeNull();
    expect(booksOf('bea')[0]?.payments[0]).toMatchObject({ amountPaid: 12.3, lastFour: '4242' });
  },
);

test('a planned payment that is made today is looked for, and nobody is asked to pay again meanwhile', async () => {
  const late = await planned({});
  spoil({ late: 1500 }, 'updateScheduledPayment');
  const made = await pay(late.store, { ...late.change, lines: late.order().lines });
  expect(made).toMatchObject({ ended: 'paid', payments: [{ scheduledDate: today() }] });
  expect(booked()).toEqual([27.4]);

  forgetAll();
  const { store, order, plans, change } = await planned({});
  spoil({ done: true, status: 503 }, 'updateScheduledPayment');
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  expect(await pay(store, { ...change, lines: order().lines })).toEqual({ ended: 'notKnown' });
  expect(await unsettledOf(plans())).toEqual(['C1002']);
  behaveWell();
  expect(await resumePayment(store, plans())).toMatchObject({ ended: 'paid' });
  expect(await unsettledOf(plans())).toEqual([]);
  expect(booked()).toEqual([27.4]);
});

test('a planned payment that may have been made today is told as scheduled only once the list can’t be late', async () => {
  const { store, order, plans, change } = await planned({});
  spoil({ status: 503 }, 'updateScheduledPayment');
  expect(await pay(store, { ...change, lines: order().lines })).toEqual({ ended: 'notKnown' });
  expect(await resumePayment(store, plans())).toEqual({ ended: 'notKnown' });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  expect(await resumePayment(store, plans())).toMatchObject({ payments: [{ scheduledDate: LATER }] });
});

test.each([
  { knows: 'has seen', hasSeen: true, ended: 'refused' },
  { knows: 'has not seen', hasSeen: false, ended: 'notKnown' },
])(
  'where lists name no keys, a refused payment is not told as the premium of that day: the member $knows that one',
  async ({ hasSeen, ended }) => {
    const { store, order, change } = await planned({});
    const [book] = booksOf('bea');
    Object.assign(book?.schedules[0] ?? {}, { idempotencyKey: undefined });
    const [latest] = book?.payments ?? [];
    if (latest) book?.payments.unshift({ ...latest, paymentDate: day(), confirmationNumber: 'CV1' });
    if (hasSeen) await store.dispatch(PaymentHistory.actions.actionPaymentHistoryRequest({}));
    await store.dispatch(SchedulePaymentHistory.actions.schedulePaymentHistoryRequest());
    const paymentMethodId = keepToken({ brand: 'Visa', lastFour: '4242', conduct: 'refuses' });
    const { lines } = order({ method: { paymentMethodId, lastFour: '4242' } });
    expect(await pay(store, { ...change, lines })).toMatchObject({ ended });
  },
);

test('what is paid "today" is paid on the day on which it is pressed', async () => {
  const { store, order } = await openTab();
  const reviewed = order({ date: '01/01/2020' });
  expect(await pay(store, reviewed)).toMatchObject({ ended: 'paid', payments: [{ scheduledDate: today() }] });
  expect(payment.read(store.getState()).confirmationData?.currentDate).toBe(today());
});

test('a card that was removed on another device is refused, and offered no more', async () => {
  const { store, order, plans } = await openTab();
  await store.dispatch(payment.actions.paymentMethodsRequest({}));
  const [book] = booksOf('bea');
  book?.methods.shift();
  expect(await pay(store, order())).toMatchObject({ ended: 'refused' });
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(getMethods(store.getState(), plans()[0]?.contractId).map(({ lastFour }) => lastFour)).toEqual([
    '0127',
  ]);
});

test('a payment that the bank turned down in the end is not taken for one that arrived', async () => {
  const { store, order, plans } = await openTab();
  spoil({ done: true, status: 503 });
  orderMisbehaviour({ operation: 'paymentHistory', status: 500 });
  expect(await pay(store, order())).toEqual({ ended: 'notKnown' });
  behaveWell();
  Object.assign(booksOf('bea')[0]?.payments[0] ?? {}, { status: 'FAILED' });
  expect(await resumePayment(store, plans())).toEqual({ ended: 'notPaid' });
  expect(await pay(store, order())).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4, 27.4]);
});

test.each([
  [['SUCCESS', 'FAILED'], 'paid'],
  [['FAILED', 'FAILED'], 'refused'],
])(
  'payments that left together and are %j ended as %s: what was paid is not offered again',
  (statuses, ended) => {
    expect(endOfEntries(statuses.map(status => ({ contractId: 'C', status }))).ended).toBe(ended);
  },
);

test('a key from another day is changed for a new one', async () => {
  const { store, order, plans } = await openTab();
  await resumePayment(store, plans());
  forgetAll();
  expect(await pay(store, order())).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4]);
});

test('a session that ends while the money moves finds the payment when it is back', async () => {
  const { store, order, plans, signIn, hold } = await openTab();
  const answer = hold(CAPTURE);
  const first = pay(store, order());
  await new Promise(resolve => setTimeout(resolve, 50));
  signOut(store.dispatch);
  answer();
  expect(await first).toEqual({ ended: 'void' });
  await signIn();
  expect(await resumePayment(store, plans())).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([27.4]);
});

test('a bank that refuses, is busy or looks twice is told apart', async () => {
  const { store, order } = await openTab();
  const once = (conduct: 'refuses' | 'fails twice' | 'is looked at') => {
    const paymentMethodId = keepToken({ brand: 'Visa', lastFour: '0127', conduct });
    const method = { paymentMethodId, brand: 'Visa', lastFour: '0127' };
    store.dispatch(payment.actions.tempStripeToken([method]));
    return order({ method, amount: 5 });
  };
  expect(await pay(store, once('refuses'))).toMatchObject({
    ended: 'refused',
    message: expect.stringContaining('Nothing was charged'),
  });
  expect(payment.read(store.getState()).tempToken).toBeNull();
  expect(booked()).toEqual([]);
  expect(await pay(store, once('fails twice'))).toMatchObject({ ended: 'paid' });
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(await pay(store, once('is looked at'))).toEqual({ ended: 'notKnown' });
  expect(booked()).toEqual([5, 5]);
});

test.each([
  {
    what: 'called off on another device is scheduled anew once the list can’t be late',
    date: LATER,
    waits: true,
    ended: 'paid',
    left: [27.4],
  },
  {
    what: 'called off is not told as scheduled while the lists are silent',
    date: LATER,
    areListsSilent: true,
    ended: 'notKnown',
    left: [],
  },
  {
    what: 'taken, and not in the history yet, is not taken again',
    date: today(),
    ended: 'notKnown',
    left: [],
  },
])('what nobody was told of, and was $what', async ({ date, areListsSilent, waits, ended, left }) => {
  const { store, order, plans } = await openTab();
  const lists = ['paymentHistory', 'paymentScheduleList'];
  for (const operation of ['getQuickPayConfirmation', 'getPayInAdvanceConfirmation'])
    spoil({ done: true, status: 500 }, operation);
  for (const operation of lists) orderMisbehaviour({ operation, status: 503 });
  expect(await pay(store, order({ date }))).toEqual({ ended: 'notKnown' });
  expect(booked()).toEqual([27.4]);
  behaveWell();
  const listed = booksOf('bea').flatMap(({ payments, schedules }) => [...payments, ...schedules]);
  expect([await unsettledOf(plans()), await unsettledOf(plans(), listed)]).toEqual([['C1002'], []]);
  for (const { payments, schedules } of booksOf('bea'))
    for (const entries of [payments, schedules])
      entries.splice(0, entries.filter(({ idempotencyKey }) => idempotencyKey).length);
  if (areListsSilent) for (const operation of lists) orderMisbehaviour({ operation, status: 503, after: 1 });
  if (waits) {
    expect(await pay(store, order({ date }))).toEqual({ ended: 'notKnown' });
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  }
  expect(await pay(store, order({ date }))).toMatchObject({ ended });
  expect(booked()).toEqual(left);
});

test('a payment for a later day is planned once, also when its answer is lost', async () => {
  const { store, order } = await openTab();
  const later = { ...order({ date: LATER }), email: 'bea@example.com' };
  spoil({ done: true, broken: true }, 'getPayInAdvanceConfirmation');
  const outcome = await pay(store, later);
  expect(outcome).toMatchObject({ ended: 'paid', payments: [{ scheduledDate: LATER }] });
  expect(booked()).toEqual([27.4]);
  const paymentScheduleId = outcome.ended === 'paid' ? outcome.payments[0]?.paymentScheduleId : '';
  // Receipts are optional.
  const change = {
    ...order({ date: writtenDay(day({ months: 5 })), amount: 9 }),
    paymentScheduleId,
    email: '',
  };
  expect(await pay(store, change)).toMatchObject({ ended: 'paid' });
  expect(booked()).toEqual([9]);
});
