/** @jest-environment node */
import { captureOperations } from '../../src/services/member/paymentCapture';
import { paymentOperations } from '../../src/services/member/payments';
import { sessionOperations } from '../../src/services/member/session';
import { paymentScheduleOperations } from '../../src/services/older/payments';
import { answered, memberAsks } from '../askForTest';
import { memberOf } from '../members/accounts';
import { day } from '../members/days';
import type { DemoMember } from '../members/members';
import { giveRight } from '../members/openPlan';
import { forgetAll, Memory } from '../memory';
import { postOf } from '../post/post';
import { bookFor, owedIn } from './books';
import { capture, newKey } from './capture';
import { keepToken } from './processor';

// Cards, posts and payments would otherwise carry over, and the exact mailboxes and balances below
// would no longer match.
afterEach(forgetAll);

type Ask = ReturnType<typeof memberAsks>;

const named = (userId: string) => memberOf(userId) as DemoMember;
const contractId = 'C1001';
/**
 * Reads Ada's book directly, without a request. It shows what helpers have changed through their
 * own questions.
 */
const ada = { member: named('ada'), memory: new Memory() };

async function helperOfAda(userId: string) {
  // The right to edit comes first, then the helper opens Ada's contract. From then on, the
  // questions asked through the returned function count as help with her plan.
  giveRight(named(userId), named('ada'), 'edit');
  const ask = memberAsks(userId);
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber: contractId });
  return ask;
}

async function pay(ask: Ask, paymentMethodId: string, nextScheduledDate = day()) {
  // Each payment fetches a key of its own, as a key moves money only once. A day after today makes
  // it a planned payment.
  const { data } = await answered(ask, captureOperations.getIdempotentKey);
  const order = { contractId, amountToPay: 5, nextScheduledDate, paymentMethodId };
  return ask(captureOperations.getQuickPayConfirmation, {
    quickPayData: [{ ...order, idempotencyKey: data?.idempotencyKey }],
  } as never);
}
/**
 * The changes are spread last, so a test can add to the order or replace any part of it.
 */
const changeAutopay = (ask: Ask, paymentMethodId: string, changes = {}) =>
  ask(paymentScheduleOperations.updateApo, {
    ...{ contractId, scheduleId: 'S-C1001', paymentMethodId },
    ...changes,
  } as never);

test.each<[string, (ask: Ask, card: string) => Promise<{ status?: number }>]>([
  ['pay', pay],
  ['schedule a payment', (ask, card) => pay(ask, card, day({ months: 1 }))],
  ['change autopay', changeAutopay],
])(
  'with a helper’s card the member can %s, and the helper is told, but no other helper can',
  async (_what, use) => {
    // Both help with the same contract and may edit it. Only who saved the card sets them apart.
    const [gus, lou] = [await helperOfAda('gus'), await helperOfAda('lou')];
    const paymentToken = keepToken({ brand: 'Visa', lastFour: '4242' });
    const { data } = await answered(gus, paymentOperations.savePaymentMethod, {
      ...{ contractId, paymentToken, addBank: false },
    });
    const card = data?.paymentMethodId ?? '';
    const sees = async (ask: Ask) =>
      JSON.stringify(await answered(ask, paymentOperations.getPaymentMethods, {})).includes(card);
    // The member sees every saved card, a helper only the member's and their own. Lou therefore
    // doesn't find the card of Gus.
    expect([await sees(memberAsks('ada')), await sees(gus), await sees(lou)]).toEqual([true, true, false]);

    // The order matters, because the mailbox of Gus fills up over the test. Neither the refused
    // attempt of Lou nor his own payment may leave a message, so the only one at the end comes
    // from Ada's use.
    expect((await use(lou, card)).status).toBe(400);
    expect(postOf(named('gus'))).toEqual([]);
    expect((await use(gus, card)).status).toBe(200);
    expect(postOf(named('gus'))).toEqual([]);
    expect((await use(memberAsks('ada'), card)).status).toBe(200);
    expect(postOf(named('gus'))).toMatchObject([{ title: 'Ada Sample is paying with your card or account' }]);
  },
);

test('a helper can skip a month of autopay that another one pays', async () => {
  const [gus, lou] = [await helperOfAda('gus'), await helperOfAda('lou')];
  const paymentToken = keepToken({ brand: 'Visa', lastFour: '4242' });
  const card = { contractId, paymentToken, addBank: false };
  const { data } = await answered(gus, paymentOperations.savePaymentMethod, card);
  const id = data?.paymentMethodId ?? '';
  // Autopay has to run on the card of Gus first. Lou can't choose that card, but the same order
  // passes once it only suspends a month.
  await changeAutopay(gus, id);
  expect((await changeAutopay(lou, id)).status).toBe(400);
  expect((await changeAutopay(lou, id, { suspendAPO: 'Y' })).status).toBe(200);
});

const bea = { member: named('bea'), memory: new Memory() };
const beasBook = () => bookFor(bea, 'C1002');

/** Somebody who knows Bea's number and birthday pays for her. */
function payForBea(payer: string, method: Parameters<typeof keepToken>[0], amountToPay = 1) {
  const order = { contractId: 'C1002', amountToPay, nextScheduledDate: day(), frequency: 'ONCE' as const };
  // A new key for every call makes repeated payments count separately. Bea is the one whose
  // contract is open, while the payer is passed beside her.
  const sent = { ...order, paymentToken: keepToken(method), idempotencyKey: newKey(bea) };
  return capture(bea, [sent], { payer: named(payer) }).data?.capturePaymentResponseList?.[0];
}

test.each([
  ['an account that may not exist', { bankName: 'Harbor Bank', lastFour: '5678' }],
  ['a card that the bank is still checking', { brand: 'Visa', lastFour: '0788', conduct: 'is looked at' }],
] as const)(
  'what others pay from %s doesn’t count before it arrives, and the member is told',
  async (_what, method) => {
    const ask = memberAsks('bea');
    const isPaid = async () => {
      const bill = { contractId: 'C1002', invoiceId: beasBook().invoices[0]?.id };
      const { data } = await answered(ask, captureOperations.checkDuplicatePayment, [bill] as never);
      // Two answers at once: what is still owed, and whether another payment for the latest bill
      // would be a duplicate.
      return [owedIn(beasBook()), data?.duplicate];
    };
    // A good card counts at once: 27.40 less 0.40 leaves 27. That isn't the whole bill, so paying
    // again is no duplicate.
    payForBea('lou', { brand: 'Visa', lastFour: '4242' }, 0.4);
    expect(await isPaid()).toEqual([27, false]);
    // This would cover the remaining 27, but the balance doesn't move, and Bea could still pay
    // herself without a warning.
    payForBea('lou', method, 27);
    expect(await isPaid()).toEqual([27, false]);
    // The latest message comes first. The empty object matches the one about the 0.40.
    expect(postOf(bea.member)).toMatchObject([{ title: 'Somebody is paying $27.00 for you' }, {}]);
    const now = Date.now();
    // Four days later the money has arrived, so the bill is paid and another payment would be a
    // duplicate.
    jest.spyOn(Date, 'now').mockReturnValue(now + 4 * 24 * 60 * 60_000);
    expect(await isPaid()).toEqual([0, true]);
    jest.restoreAllMocks();
  },
);

test.each([
  ['an account that may not exist', 27.4, { bankName: 'Harbor Bank', lastFour: '5678' }],
  ['a card', 0, { brand: 'Visa', lastFour: '4242' }],
] as const)('after a helper has paid with %s, %p is still to pay', async (_what, left, method) => {
  giveRight(named('gus'), named('bea'), 'edit');
  const gus = memberAsks('gus');
  await answered(gus, sessionOperations.setInterstitialContext, { contractNumber: 'C1002' });
  const { data } = await answered(gus, captureOperations.getIdempotentKey);
  const order = { contractId: 'C1002', amountToPay: 27.4, nextScheduledDate: day() };
  const paid = { ...order, paymentToken: keepToken(method), idempotencyKey: data?.idempotencyKey };
  await answered(gus, captureOperations.getQuickPayConfirmation, { quickPayData: [paid] } as never);
  // The card settles the bill of 27.40 at once. The account leaves all of it open until the money
  // arrives.
  expect(owedIn(beasBook())).toBe(left);
  expect(postOf(bea.member)).toHaveLength(1);
  const bill = { contractId: 'C1002', invoiceId: beasBook().invoices[0]?.id };
  const check = await answered(gus, captureOperations.checkDuplicatePayment, [bill] as never);
  // Gus is told of a duplicate in both cases, even where the whole amount still counts as owed.
  expect(check.data?.duplicate).toBe(true);
});

test('a helper’s planned payment from an account that may not exist doesn’t pay the bill either', async () => {
  const gus = await helperOfAda('gus');
  const paymentToken = keepToken({ bankName: 'Harbor Bank', lastFour: '5678' });
  const account = { contractId, paymentToken, addBank: true };
  const { data } = await answered(gus, paymentOperations.savePaymentMethod, account);
  const owed = () => owedIn(bookFor(ada, contractId));
  const before = owed();
  // Planned for tomorrow, so nothing is paid yet. Moving it to today below is what sets the
  // payment off.
  await pay(gus, data?.paymentMethodId ?? '', day({ days: 1 }));
  // Autopay stands among the schedules too, and the indicator tells the planned payment from it.
  const planned = bookFor(ada, contractId).schedules.find(({ apoIndicator }) => apoIndicator === 'N');
  await answered(gus, paymentScheduleOperations.updateScheduledPayment, {
    ...{ contractId, paymentScheduleId: planned?.paymentScheduleId, nextScheduledDate: day() },
  } as never);
  // The payment exists but is pending, and the balance is the same as before it.
  expect([bookFor(ada, contractId).payments[0]?.status, owed()]).toEqual(['PENDING', before]);
});

// The number is an index into the bills, latest first. Index 0 is the current bill and 1 the one
// before it, while -1 finds none and leads to an empty invoice id.
test.each([
  ['without a bill', -1, 'pays'],
  ['for one that was paid', 1, 'pays'],
  ['while the bank takes a second look', 0, 'is looked at'],
] as const)(
  'a helper pays with the member’s card no more than a year costs: %s',
  async (_how, bill, conduct) => {
    const paymentToken = keepToken({ brand: 'Visa', lastFour: '0788', conduct });
    const card = { contractId, paymentToken, addBank: false };
    // Ada saves the card herself, so it is the member's own and a helper may use it.
    const { data } = await answered(memberAsks('ada'), paymentOperations.savePaymentMethod, card);
    const gus = await helperOfAda('gus');
    const invoiceId = bookFor(ada, contractId).invoices[bill]?.id ?? '';
    const payAs = async (amountToPay: number) => {
      const key = await answered(gus, captureOperations.getIdempotentKey);
      const order = { contractId, amountToPay, nextScheduledDate: day(), invoiceId };
      const sent = { ...order, ...{ paymentMethodId: data?.paymentMethodId, ...key.data } };
      const answer = await answered(gus, captureOperations.getQuickPayConfirmation, {
        quickPayData: [sent],
      } as never);
      return answer.data?.capturePaymentResponseList?.[0]?.ppxStatusCode;
    };
    const due = owedIn(bookFor(ada, contractId));
    // The large payment goes first and takes up most of what a year allows. Only because of it is
    // the mere amount of the bill refused afterwards. The first check just rules out a refusal,
    // since the outcome also depends on how the card behaves.
    expect(await payAs(5000)).not.toBe(402);
    expect(await payAs(due)).toBe(402);
  },
);

test('nobody floods a member with payments, and their family can still pay', () => {
  const account = { bankName: 'Harbor Bank', lastFour: '5678' };
  // Ten payments by one person go through and the eleventh is refused, without another message to
  // Bea. Emil still can pay, so the count is kept for each payer and not for Bea as a whole.
  for (let count = 0; count < 10; count++) expect(payForBea('lou', account)?.confirmationNumber).toBeTruthy();
  expect(payForBea('lou', account)).toMatchObject({ ppxStatusCode: 402 });
  expect(postOf(bea.member)).toHaveLength(10);
  expect(payForBea('emil', account)?.confirmationNumber).toBeTruthy();
});
