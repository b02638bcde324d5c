import type { ClaimPaid, ClaimServiceRecord } from '../../../src/services/member/claims';
import { type NetworkCode, priceOf } from '../planTerms';
import { type ServiceName, services } from './catalogue';
import { agreedPrice, cents, memberShareOf, type Room } from './shares';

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

interface Care {
  service: ServiceName;
  contract: string;
  network: NetworkCode;
  /** How much can still count towards the member's limits. */
  room: Room;
  isProvidersFault?: boolean;
}

const notCovered = (service: ServiceName): Costs => ({
  providerBilled: services[service].price,
  serviceMemberDiscount: 0,
  serviceCalveraVaskaPaid: 0,
  totalNotCoveredAmt: services[service].price,
  totalMemberResponsibility: services[service].price,
});

function covered({ service, contract, network, room }: Care): Costs {
  const { price, care } = services[service];
  const allowed = agreedPrice(price, network);
  const planPrice = priceOf(contract, care, network);
  if (planPrice === 'no') return notCovered(service);
  const { deductible, copay, coinsurance, member } = memberShareOf(planPrice, allowed, room);
  return {
    providerBilled: price,
    serviceMemberDiscount: cents(price - allowed),
    serviceCalveraVaskaPaid: cents(allowed - member),
    totalDeductAmt: deductible,
    totalCopayAmt: copay,
    totalCoinsAmt: coinsurance,
    totalNotCoveredAmt: 0,
    totalMemberResponsibility: member,
    coinsurancePercentage: coinsurance ? Number.parseInt(planPrice, 10) : undefined,
  };
}

/** The provider should have asked the plan first, and has to bear the plan's part. */
function forgone(care: Care): Costs {
  const costs = covered(care);
  return {
    ...costs,
    serviceCalveraVaskaPaid: 0,
    serviceMemberDiscount: cents(Number(costs.providerBilled) - Number(costs.totalMemberResponsibility)),
  };
}

/** Who pays how much for one service. This is only known once the claim is decided. */
export function costsOf(status: string, position: number, care: Care): Costs {
  const { price: providerBilled } = services[care.service];
  switch (status) {
    case 'Processed':
      return covered(care);
    case 'Partially Paid':
      // The plan only pays for the first service.
      return position === 0 ? covered(care) : notCovered(care.service);
    case 'Denied':
      return care.isProvidersFault ? forgone(care) : notCovered(care.service);
    case 'Void':
    case 'Reversed':
      return { providerBilled, serviceCalveraVaskaPaid: 0, totalMemberResponsibility: 0 };
    default:
      return { providerBilled };
  }
}

/** How much of a service counts towards the year's limits. Care that isn't covered doesn't count. */
export const countedOf = ({ totalDeductAmt, totalCopayAmt, totalCoinsAmt }: Costs): Room => ({
  deductible: Number(totalDeductAmt ?? 0),
  outOfPocket: cents(Number(totalDeductAmt ?? 0) + Number(totalCopayAmt ?? 0) + Number(totalCoinsAmt ?? 0)),
});

/** Adds up the known amounts. If there are none, the sum is unknown. */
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
