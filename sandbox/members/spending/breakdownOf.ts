import { parseISO } from 'date-fns/parseISO';
import type {
  PlanBreakdown,
  ServiceSpending,
  SpendingViewRequest,
} from '../../../src/services/member/accumulators';
import type { Language } from '../../../src/services/member/session';
import { kinds, type Payment } from './payments';
import { paymentsFor } from './spendingOf';

/** The costs of each kind of care, starting with the highest. */
export function breakdownOf(contract: string, view: SpendingViewRequest, language: Language): PlanBreakdown {
  const { payments, ofThisMonth, sumOf, claims } = paymentsFor(contract, view);
  const partOf = (payment: Payment): ServiceSpending => ({
    serviceName: parseISO(payment.date).toLocaleDateString(`${language}-US`, { dateStyle: 'medium' }),
    totalCost: sumOf([payment]),
    claimNb: payment.claim,
  });
  const services = [...new Set(payments.map(({ kind }) => kind))].map((kind): ServiceSpending => {
    const own = payments.filter(payment => payment.kind === kind);
    const { name, color } = kinds[kind];
    return {
      serviceName: name[language],
      totalCost: sumOf(own),
      color,
      services: [...own].reverse().map(partOf),
    };
  });
  return {
    services: services.sort((one, other) => other.totalCost - one.totalCost),
    claimsSummary: {
      YTD: sumOf(payments),
      currentMonth: sumOf(ofThisMonth),
      totalClaims: claims,
    },
  };
}
