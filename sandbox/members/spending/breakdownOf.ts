import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import type {
  PlanBreakdown,
  ServiceSpending,
  SpendingViewRequest,
} from '../../../src/services/member/accumulators';
import type { Language } from '../../../src/services/member/session';
import type { DemoClaim } from '../claims/claimsOf';
import { dateOf, paymentsFor, sum, sumOfMonth } from './spendingOf';
import { type Payment, services } from './spendingPlans';

interface Reader {
  language: Language;
  /** The member's claims: a payment leads to the one that it comes from. */
  claims: readonly DemoClaim[];
}

const MOST_DAYS_APART = 20;

const isAbout = ({ bill, record }: DemoClaim, payment: Payment) =>
  (bill.person ?? 0) === payment.person &&
  bill.services.some(service => service === payment.service) &&
  record.totalMemberResponsibility === payment.amount &&
  Math.abs(differenceInCalendarDays(record.service ?? '', dateOf(payment))) <= MOST_DAYS_APART;

/** What each kind of care has cost, the most expensive first. */
export function breakdownOf(
  contract: string,
  view: SpendingViewRequest,
  { language, claims }: Reader,
): PlanBreakdown {
  const payments = paymentsFor(contract, view);
  const partOf = (payment: Payment): ServiceSpending => ({
    serviceName: dateOf(payment).toLocaleDateString(`${language}-US`, { dateStyle: 'medium' }),
    totalCost: payment.amount,
    claimNb: claims.find(claim => isAbout(claim, payment))?.record.id,
  });
  const kinds = [...new Set(payments.map(({ service }) => service))].map((kind): ServiceSpending => {
    const own = payments.filter(({ service }) => service === kind);
    const { name, color } = services[kind];
    return {
      serviceName: name[language],
      totalCost: sum(own),
      color,
      services: [...own].reverse().map(partOf),
    };
  });
  return {
    services: kinds.sort((one, other) => other.totalCost - one.totalCost),
    claimsSummary: {
      YTD: sum(payments),
      currentMonth: sumOfMonth(payments),
      totalClaims: payments.length,
    },
  };
}
