import type { ClaimPaid, ClaimServiceRecord } from '../../../src/services/member/claims';
import { priceOf } from '../planTerms';
import type { Care, Price } from '../priceLists';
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

/** Such care is so expensive that it uses up the deductible before the plan begins to pay. */
const BEFORE_PLAN_PAYS: readonly Care[] = ['emergency', 'scan'];

/** What the member pays of the price that the plan has agreed on. */
function shareOf(care: Care, price: Price, allowed: number) {
  const none = { totalDeductAmt: 0, totalCopayAmt: 0, totalCoinsAmt: 0 };
  if (price.startsWith('$')) return { ...none, totalCopayAmt: Math.min(Number(price.slice(1)), allowed) };
  if (BEFORE_PLAN_PAYS.includes(care)) return { ...none, totalDeductAmt: allowed };
  const coinsurancePercentage = Number.parseInt(price, 10);
  return { ...none, totalCoinsAmt: cents((allowed * coinsurancePercentage) / 100), coinsurancePercentage };
}

function covered(name: ServiceName, contract: string): Costs {
  const { price, care } = services[name];
  const discount = cents(price * NETWORK_DISCOUNT);
  const allowed = cents(price - discount);
  const share = shareOf(care, priceOf(contract, care), allowed);
  const total = cents(share.totalDeductAmt + share.totalCopayAmt + share.totalCoinsAmt);
  return {
    ...share,
    providerBilled: price,
    serviceMemberDiscount: discount,
    serviceCalveraVaskaPaid: cents(allowed - total),
    totalNotCoveredAmt: 0,
    totalMemberResponsibility: total,
  };
}

const notCovered = (name: ServiceName): Costs => ({
  providerBilled: services[name].price,
  serviceMemberDiscount: 0,
  serviceCalveraVaskaPaid: 0,
  totalNotCoveredAmt: services[name].price,
  totalMemberResponsibility: services[name].price,
});

interface Line {
  name: ServiceName;
  /** The plan pays for the first service of a partly paid claim. */
  position: number;
  status: string;
  contract: string;
}

/** Who pays how much for one service. Nobody knows before the claim is decided. */
export function costsOf({ name, position, status, contract }: Line): Costs {
  const { price: providerBilled } = services[name];
  switch (status) {
    case 'Processed':
      return covered(name, contract);
    case 'Partially Paid':
      return position === 0 ? covered(name, contract) : notCovered(name);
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
