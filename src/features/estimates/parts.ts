import { limitOf } from '@/care/costs/limitOf';
import { numberOf } from '@/care/selectors';
import type { ProcedureEstimate, SosCostDetail } from '@/services/member/estimateRecords';

/** One part of a treatment with its price. */
export interface PricedPart {
  title: string;
  /** The provider's name. */
  provider?: string;
  /** Null if unknown, as opposed to 0. */
  cost: number | null;
  /** The price of at least one procedure is missing. */
  isGapped: boolean;
  /** With the parts before this one, the member has already reached their out-of-pocket maximum. */
  isPastLimit: boolean;
}

const hasGap = ({ procedures }: ProcedureEstimate) =>
  !procedures?.every(({ costAvailabilityStatus }) => costAvailabilityStatus === 'AVAILABLE');

/** The costs of the parts, in the order in which they count toward the limits. */
export function partsOf(price: SosCostDetail | null | undefined): PricedPart[] {
  if (!price || price.costAvailability?.status === 'NOT_AVAILABLE') return [];
  const left = (['inNetworkMemberOutOfPocket', 'inNetworkFamilyOutOfPocket'] as const).flatMap(name => {
    const { max, firstBar } = limitOf(price, name) ?? {};
    const [most, paid] = [numberOf(max), numberOf(firstBar)];
    return most === null || paid === null ? [] : most - paid;
  });
  let paidBefore = 0;
  return (price.procedureEstimates ?? []).map(part => {
    const cost = numberOf(part.estimatedCost);
    const isPastLimit = cost === 0 && left.some(amount => paidBefore >= amount);
    paidBefore += cost ?? 0;
    return {
      title: part.displayTag ?? '',
      provider: part.providerDisplayName,
      cost,
      isGapped: cost !== null && hasGap(part),
      isPastLimit,
    };
  });
}
