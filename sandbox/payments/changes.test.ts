/** @jest-environment node */
import { holdClock } from '../../src/app/clockForTest';
import { contactOperations } from '../../src/services/member/contactData';
import { captureOperations } from '../../src/services/member/paymentCapture';
import { paymentHistoryOperations } from '../../src/services/member/paymentHistory';
import { paymentOperations } from '../../src/services/member/payments';
import { sessionOperations } from '../../src/services/member/session';
import { paymentScheduleOperations } from '../../src/services/older/payments';
import { answered, memberAsks } from '../askForTest';
import { day, writtenDay } from '../members/days';
import { forgetAll } from '../memory';
import { postOf } from '../post/post';

afterEach(forgetAll);

type Ask = ReturnType<typeof memberAsks>;

const contractId = 'C1001';
const autopay = { contractId, scheduleId: 'S-C1001' };
const ada = memberAsks('ada');

const scheduled = async () =>
  (await answered(ada, paymentHistoryOperations.paymentScheduleList)).data?.scheduledPayments ?? [];

async function pay(ask: Ask, item: object) {
  const { data } = await answered(ask, captureOperations.getIdempotentKey);
  const payment = {
    ...{ contractId, amountToPay: 5, nextScheduledDate: day(), paymentMethodId: 'pm_C1001_1' },
    ...{ idempotencyKey: data?.idempotencyKey, ...item },
  };
  return ask(captureOperations.getQuickPayConfirmation, { quickPayData: [payment] } as never);
}

const cancel = (ask: Ask, paymentScheduleId = '') =>
  answered(ask, paymentHistoryOperations.deletePaymentSchedule, { contractId, paymentScheduleId });
const update = (ask: Ask, changes: object = {}) =>
  answered(ask, paymentScheduleOperations.updateApo, { ...autopay, ...changes });

const CHANGES: [string, (ask: Ask) => Promise<unknown>][] = [
  ['scheduled a payment for you', ask => pay(ask, { nextScheduledDate: day({ months: 1 }) })],
  ['changed one of your scheduled payments', ask => update(ask, { paymentMethodId: 'pm_C1001_2' })],
  ['paused your autopay', ask => update(ask, { suspendAPO: 'Y' })],
  [
    'paused your autopay',
    ask =>
      answered(ask, paymentScheduleOperations.updateScheduledPayment, {
        paymentScheduleId: autopay.scheduleId,
        contractId,
        nextScheduledDate: writtenDay(day({ months: 3 })),
      } as never),
  ],
  [
    'turned on autopay with a card or account (ending in 6789)',
    async ask => {
      await cancel(ada, 'S-C1001');
      await answered(ask, paymentOperations.saveApo, { contractId, paymentMethodId: 'pm_C1001_2' });
    },
  ],
  ['turned off your autopay', ask => cancel(ask, 'S-C1001')],
  [
    'canceled one of your scheduled payments',
    async ask => {
      await pay(ada, { nextScheduledDate: day({ months: 1 }) });
      await cancel(
        ask,
        (await scheduled()).find(({ apoIndicator }) => apoIndicator === 'N')?.paymentScheduleId,
      );
    },
  ],
  [
    'removed a card or account from your plan',
    ask =>
      answered(ask, paymentOperations.deletePayments, { contractId, paymentMethodId: 'pm_C1001_2' } as never),
  ],
];

test.each(CHANGES)('a member reads that a helper %s', async (news, change) => {
  const gus = memberAsks('gus');
  await answered(gus, sessionOperations.setInterstitialContext, { contractNumber: contractId });
  await change(gus);
  expect(postOf({ memberNumber: 'KX1001' }).map(({ title }) => title)).toEqual([`Gus Sample ${news}`]);
});

test('who has paid a year ahead can still skip a month of autopay, and then choose another card for it', async () => {
  // Next year's premiums all cost the same.
  holdClock('12-28');
  await pay(ada, { amountToPay: 412.5 * 13 });
  const [before] = await scheduled();
  await update(ada, { suspendAPO: 'Y' });
  await update(ada, { paymentMethodId: 'pm_C1001_2' });
  const [after] = await scheduled();
  const dayOf = (date = '') => Date.parse(date);
  expect(dayOf(before?.nextScheduledDate)).toBeGreaterThan(Date.parse(day({ years: 1 })));
  expect(dayOf(after?.nextScheduledDate)).toBeGreaterThan(dayOf(before?.nextScheduledDate));
  expect((await pay(ada, { nextScheduledDate: before?.nextScheduledDate })).status).toBe(400);
});

test.each([
  [100, [312.5, 100]],
  [412.5, [412.5]],
])('autopay only takes what is left beside $%d that a member has scheduled', async (amountToPay, amounts) => {
  await pay(ada, { amountToPay, nextScheduledDate: day({ days: 1 }) });
  expect((await scheduled()).map(schedule => schedule.amountToPay)).toEqual(amounts);
});

async function moveTo(ask: typeof ada, emailAddress: string) {
  await answered(ask, contactOperations.getVerifyEmailAddress, { emailAddress } as never);
  const code = { emailAddress, codeToVerify: '123456' };
  await answered(ask, contactOperations.getVerifyEmailAddressCode, code as never);
}

test.each([
  ['follow a member to a new email address', 'ada@example.com', 'ada@new.example'],
  ['stay where the member wanted them', 'ben@home.example', 'ben@home.example'],
])('receipts %s', async (_what, email, later) => {
  await update(ada, { email });
  await pay(ada, { nextScheduledDate: day({ months: 1 }), confirmationEmail: email });
  await moveTo(ada, 'ada@new.example');
  expect((await scheduled()).map(({ receiptEmailAddress }) => receiptEmailAddress)).toEqual([later, later]);
});

test('receipts don’t follow a stranger whose address looks like the member’s', async () => {
  await update(ada, { email: 'ada@example.com' });
  const stranger = memberAsks('lou');
  for (const address of ['ada@exámple.com', 'Ada@exámple.com', 'lou@new.example'])
    await moveTo(stranger, address);
  expect((await scheduled())[0]?.receiptEmailAddress).toBe('ada@example.com');
});
