import type { PlanDetail } from '@/services/member/payments';
import { payments as texts } from '../../../../sandbox/texts/en/payments';
import type { OrderSource } from './order';
import { paymentWarnings } from './warnings';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 4, 10, 12) }));
const [TODAY, TOMORROW] = ['05/10/2025', '05/11/2025'];

const bill: PlanDetail = { contractId: 'C', invoiceId: 'I', planAmountDue: 27.4, invoiceDueDt: '06/01/2025' };
const collected = { ...bill, scheduledAPO: { enabled: 'Y', nextScheduledDate: '06/01/2025' } };
const autopayRun = { paymentScheduleId: 'auto', contractId: 'C', apoIndicator: 'Y', amountToPay: 5 };
const planned = (amountToPay: number, paymentScheduleId = 'own') => ({
  ...autopayRun,
  paymentScheduleId,
  apoIndicator: 'N',
  amountToPay,
  nextScheduledDate: '05/28/2025',
});
const history = [
  { invoiceId: 'I', amountPaid: 98, paymentDate: '2025-05-03', status: 'PENDING' },
  { invoiceId: 'I', amountPaid: 99, paymentDate: '2025-05-02', status: 'FAILED' },
  { invoiceId: 'I', amountPaid: 12, paymentDate: '2025-05-01' },
  { amountPaid: 7, paymentDate: '2025-04-01' },
];
const same = { sameDate: true, sameMethod: true, sameAmount: true };

interface Case {
  plan?: PlanDetail;
  amount?: number;
  date?: string;
  source?: OrderSource;
  paymentScheduleId?: string;
  check?: object | null;
  paid?: typeof history;
  schedules?: ReturnType<typeof planned>[] | null;
}

test.each<[string, Case, (readonly [string, string])[]]>([
  ['the whole bill', {}, []],
  ['more than is due', { amount: 27.41 }, [['warning', 'You owe $27.40. Pay $27.41 all the same?']]],
  [
    'something for a paid bill',
    { plan: { ...bill, planAmountDue: 0 }, amount: 5 },
    [['warning', 'Nothing is due']],
  ],
  ['months ahead', { amount: 900, source: 'advance' }, []],
  [
    'months ahead, the first of which is planned',
    { amount: 900, source: 'advance', schedules: [planned(27.4)] },
    [['warning', '$27.40 will be paid on May 28, 2025']],
  ],
  [
    'a bill that is planned',
    { schedules: [planned(27.4)] },
    [['warning', '$27.40 will be paid on May 28, 2025']],
  ],
  ['the other part of a planned one', { amount: 20, schedules: [planned(7.4)] }, []],
  [
    'a part just like the planned one',
    { amount: 7, schedules: [planned(7)], check: same },
    [['warning', '$7.00']],
  ],
  [
    'a bill that is planned twice',
    { schedules: [planned(27.4), planned(27.4, 'second')] },
    [['warning', '$54.80 in all']],
  ],
  ['what may be planned', { schedules: null }, [['warning', 'We can’t show your scheduled payments']]],
  ['a planned payment that is changed', { schedules: [planned(27.4)], paymentScheduleId: 'own' }, []],
  [
    'less than was planned',
    { amount: 10, schedules: [planned(27.4)], paymentScheduleId: 'own' },
    [['info', 'replaces the whole payment of $27.40']],
  ],
  ['a bill that was paid lately', { check: { duplicate: true } }, [['warning', 'May 1, 2025 for $12.00']]],
  [
    'a bill whose payment is on its way',
    { check: { duplicate: true }, paid: history.slice(0, 1) },
    [['warning', 'May 3, 2025 for $98.00']],
  ],
  ['a bill that was paid lately, unchecked', { check: null }, [['warning', 'May 1, 2025 for $12.00']]],
  [
    'what only the check finds paid',
    { plan: { ...bill, invoiceId: undefined }, check: { duplicate: true } },
    [['warning', 'You might pay twice']],
  ],
  [
    'later what is overdue',
    { plan: { ...bill, invoiceDueDt: '04/28/2025' }, date: TOMORROW },
    [['warning', 'The due date is April 28, 2025']],
  ],
  ['later what is due later still', { date: TOMORROW }, []],
  // These don't depend on the plan's own check.
  ['later, though autopay pays', { plan: collected, date: TOMORROW }, [['error', 'Autopay is on']]],
  [
    'now, though autopay pays',
    { plan: collected },
    [['info', 'arrives by June 1, 2025, autopay takes nothing']],
  ],
  [
    'a part that autopay would pay',
    { plan: collected, amount: 7.4 },
    [['info', 'the rest: $20.00 on June 1']],
  ],
  [
    'a part beside a planned one, though autopay would pay both',
    { plan: collected, amount: 7.4, schedules: [planned(15)] },
    [['info', 'the rest: $5.00 on June 1']],
  ],
])('before somebody pays %s', (_what, given, expected) => {
  const { plan = bill, amount = 27.4, date = TODAY, source = 'makeaPayment', ...rest } = given;
  const { paymentScheduleId, check = {}, paid = history, schedules = [] } = rest;
  const order = { source, paymentScheduleId, lines: [{ plan, amount, date }] };
  const warnings = paymentWarnings(
    { order, check, history: paid, schedules: schedules && [autopayRun, ...schedules] },
    texts,
    'en',
  );
  expect(warnings.map(({ level }) => level)).toEqual(expected.map(([level]) => level));
  for (const [place, [, words]] of expected.entries()) expect(warnings[place]?.text).toContain(words);
});
