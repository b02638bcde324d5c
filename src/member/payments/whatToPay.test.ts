import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { AutopayPlan, PlanDetail } from '@/services/member/payments';
import { payerOf, paymentStop, whatToPay } from './whatToPay';

const dayIn = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');

const plan = (planAmountDue: number, dueIn: number, nextRunIn?: number): PlanDetail => ({
  contractId: `C${planAmountDue}`,
  planAmountDue,
  invoiceDueDt: dayIn(dueIn),
  scheduledAPO: nextRunIn === undefined ? undefined : { enabled: 'Y', nextScheduledDate: dayIn(nextRunIn) },
});
const planned = (amountToPay: number, days: number, apoIndicator = 'N') => ({
  paymentScheduleId: `S${days}`,
  contractId: 'C74.5',
  amountToPay,
  nextScheduledDate: dayIn(days),
  apoIndicator,
});

test.each<[string, PlanDetail[], ReturnType<typeof planned>[], string, number]>([
  ['two plans without autopay', [plan(74.5, 8), plan(21.6, 8)], [], 'due', 96.1],
  ['one of two with autopay', [plan(74.5, 8), plan(21.5, 8, 8)], [], 'due', 74.5],
  ['a bill that autopay takes', [plan(74.5, 8, 8)], [], 'collected', 74.5],
  ['a bill that autopay skips', [plan(74.5, 8, 39)], [], 'due', 74.5],
  ['a bill that autopay has missed', [plan(74.5, -3, 28)], [], 'due', 74.5],
  ['an overdue bill with autopay due before it', [plan(74.5, -3, -3)], [], 'due', 74.5],
  ['a paid plan', [plan(0, 8)], [], 'collected', 0],
  [
    'what autopay takes next, without the month after',
    [{ ...plan(0, 8, 3), contractId: 'C74.5' }],
    [planned(77.48, 34, 'Y'), planned(76.4, 3, 'Y')],
    'collected',
    76.4,
  ],
  ['a credit', [plan(-25, 8)], [], 'collected', 0],
  [
    'one of two that an employer pays',
    [plan(74.5, 8), { ...plan(310, -3), billAssocCode: 'G' }],
    [],
    'due',
    74.5,
  ],
  ['one that a pension pays', [{ ...plan(74.5, 8), paymentType: 'SSA' }], [], 'collected', 0],
  ['a planned bill', [plan(74.5, 8)], [planned(74.5, 5)], 'planned', 74.5],
  ['a planned bill of which autopay takes nothing', [plan(74.5, 8, 8)], [planned(74.5, 5)], 'planned', 74.5],
  [
    'a bill that is planned in parts, to the cent',
    [plan(74.5, 8)],
    [planned(1, 2), planned(63.01, 4), planned(10.49, 5)],
    'planned',
    74.5,
  ],
  ['the rest of a bill that is planned in part', [plan(74.5, 8)], [planned(50.1, 5)], 'due', 24.4],
  ['a bill that is planned too late', [plan(74.5, 8)], [planned(74.5, 9)], 'due', 74.5],
  ['an overdue bill that is planned', [plan(74.5, -3)], [planned(74.5, 5)], 'due', 74.5],
  ['what autopay has planned by itself', [plan(74.5, 8)], [planned(74.5, 5, 'Y')], 'due', 74.5],
])('%s is told as what it is', (_what, plans, schedules, kind, amount) => {
  expect(whatToPay(plans, schedules)).toMatchObject({ kind, amount });
});

test('while nobody has told who pays, that is not the member', () => {
  expect([payerOf(undefined), payerOf(plan(5, 8))]).toEqual(['notKnown', 'member']);
});

const running: Partial<AutopayPlan> = {
  suppressOneTimePayment: true,
  scheduledAPO: { apoIndicator: 'Y', isAPOSuspended: 'N' },
};

test.each<[string, Partial<PlanDetail>, Partial<AutopayPlan> | undefined, string | null]>([
  ['that wants autopay alone', {}, running, 'paymentOptionUnavailable'],
  ['whose autopay rests', {}, { ...running, scheduledAPO: { apoIndicator: 'Y', isAPOSuspended: 'Y' } }, null],
  ['that takes both', {}, { ...running, suppressOneTimePayment: false }, null],
  ['of which nothing is known', {}, undefined, null],
  ['that an employer pays', { billAssocCode: 'G' }, undefined, 'paidByEmployer'],
])('a plan %s takes a payment, or says why not', (_which, more, autopay, stop) => {
  expect(paymentStop({ ...plan(5, 8), ...more }, autopay)).toBe(stop);
});
