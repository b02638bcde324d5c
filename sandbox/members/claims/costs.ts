import type { ClaimPaid, ClaimServiceRecord } from '../../../src/services/member/claims';
import { type ServiceName, services } from './catalogue';

type Costs = Pick<
  ClaimServiceRecord,
  | 'providerBilled'
  | 'serviceMemberDiscount'
  | 'serviceCalveraVaskaPaid'
  | 'totalDeductAmt'
  | 'totalCopayAmt'
  | 'totalCoinsAmt'
  | 'totalNotCoveredAmt'
  | 'totalMemberResponsibility'
  | 'coinsurancePercentage'
>;

const NETWORK_DISCOUNT = 0.3;

const cents = (amount: number) => Math.round(amount * 100) / 100;

const NOTHING_DUE: Costs = { serviceCalveraVaskaPaid: 0, totalMemberResponsibility: 0 };

function covered(name: ServiceName): Costs {
  const { price, pays } = services[name];
  const discount = cents(price * NETWORK_DISCOUNT);
  const allowed = cents(price - discount);
  const share = {
    totalDeductAmt: pays === 'deductible' ? allowed : 0,
    totalCopayAmt: typeof pays === 'object' && 'copay' in pays ? Math.min(pays.copay, allowed) : 0,
    totalCoinsAmt: typeof pays === 'object' && 'part' in pays ? cents(allowed * pays.part) : 0,
  };
  const total = cents(share.totalDeductAmt + share.totalCopayAmt + share.totalCoinsAmt);
  return {
    ...share,
    providerBilled: price,
    serviceMemberDiscount: discount,
    serviceCalveraVaskaPaid: cents(allowed - total),
    totalNotCoveredAmt: 0,
    totalMemberResponsibility: total,
    coinsurancePercentage: typeof pays === 'object' && 'part' in pays ? pays.part * 100 : undefined,
  };
}

const notCovered = (name: ServiceName): Costs => ({
  providerBilled: services[name].price,
  serviceMemberDiscount: 0,
  serviceCalveraVaskaPaid: 0,
  totalNotCoveredAmt: services[name].price,
  totalMemberResponsibility: services[name].price,
});

/** Who pays how much for one service. Nobody knows before the claim is decided. */
export function costsOf(name: ServiceName, status: string, position: number): Costs {
  const { price: providerBilled } = services[name];
  switch (status) {
    case 'Processed':
      return covered(name);
    case 'Partially Paid':
      return position === 0 ? covered(name) : notCovered(name);
    case 'Denied':
      return notCovered(name);
    case 'Void':
    case 'Reversed':
      return { ...NOTHING_DUE, providerBilled };
    default:
      return { providerBilled };
  }
}

/** Adds up what is known; the sum of nothing is unknown. */
const sum = (lines: readonly Costs[], field: keyof Costs) => {
  const amounts = lines.flatMap(line => (line[field] === undefined ? [] : [Number(line[field])]));
  return amounts.length ? cents(amounts.reduce((total, amount) => total + amount)) : undefined;
};

export const sumsOf = (lines: readonly Costs[]): ClaimPaid => ({
  providerBilled: sum(lines, 'providerBilled'),
  memberDiscount: sum(lines, 'serviceMemberDiscount'),
  calveraVaskaPaid: sum(lines, 'serviceCalveraVaskaPaid'),
  totalDeductAmt: sum(lines, 'totalDeductAmt'),
  totalCopayAmt: sum(lines, 'totalCopayAmt'),
  totalCoinsAmt: sum(lines, 'totalCoinsAmt'),
  totalNotCoveredAmt: sum(lines, 'totalNotCoveredAmt'),
  totalMemberResponsibility: sum(lines, 'totalMemberResponsibility'),
});
