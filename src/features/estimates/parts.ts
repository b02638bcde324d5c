import { limitOf } from '@/care/costs/limitOf';
import { numberOf } from '@/care/selectors';
import type { ProcedureEstimate, SosCostDetail } from '@/services/member/estimateRecords';

/** One part of a treatment with its price. */
export interface PricedPart {
  title: string;
  /** Who does it. */
  provider?: string;
  /** Null where nobody knows it, which is something else than 0. */
  cost: number | null;
  /** Something that is done there has no price. */
  isGapped: boolean;
  /** By the time of this part the member has paid the most that they pay in a year. */
  isPastLimit: boolean;
}

const hasGap = ({ procedures }: ProcedureEstimate) =>
  !procedures?.every(({ costAvailabilityStatus }) => costAvailabilityStatus === 'AVAILABLE');

/** What the parts cost, in the order in which they are paid. */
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
