import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { PlanDetail } from '@/services/member/payments';
import { whatIsCollected, whatToPay } from './whatToPay';

const dayIn = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');

const plan = (planAmountDue: number, dueIn: number, nextRunIn?: number): PlanDetail => ({
  contractId: `C${planAmountDue}`,
  planAmountDue,
  invoiceDueDt: dayIn(dueIn),
  scheduledAPO: nextRunIn === undefined ? undefined : { enabled: 'Y', nextScheduledDate: dayIn(nextRunIn) },
});

test.each<[string, PlanDetail[], number, number]>([
  ['two plans without autopay', [plan(74.5, 8), plan(21.6, 8)], 96.1, 0],
  ['one of two with autopay', [plan(74.5, 8), plan(21.5, 8, 8)], 74.5, 21.5],
  ['a bill that autopay skips', [plan(74.5, 8, 39)], 74.5, 0],
  ['a bill that autopay has missed', [plan(74.5, -3, 28)], 74.5, 0],
  ['a paid plan', [plan(0, 8)], 0, 0],
  ['one of two that an employer pays', [plan(74.5, 8), { ...plan(310, -3), billAssocCode: 'G' }], 74.5, 0],
])('of %s the member pays their part', (_what, plans, toPay, collected) => {
  expect([whatToPay(plans).amount, whatIsCollected(plans).amount]).toEqual([toPay, collected]);
});
