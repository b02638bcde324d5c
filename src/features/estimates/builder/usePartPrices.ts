import { estimateCalls } from '@/care/calls/estimateCalls';
import { myCareTeam } from '@/care/state';
import { useAnswer } from '@/module/useAnswer';
import type { CarePathService } from '@/services/member/estimateRecords';
import { type PricedPart, partsOf } from '../parts';
import { type PricedEstimate, useCostQuestion } from '../priced';

/** The prices of the parts with the chosen providers. */
export function usePartPrices(estimate: PricedEstimate, services: readonly CarePathService[]) {
  const question = useCostQuestion(estimate);
  const hasProvider = services.some(({ providerDetails }) => providerDetails);
  const { answer } = useAnswer(
    myCareTeam,
    estimateCalls.getSosCostDetailRequest,
    hasProvider ? question : undefined,
  );
  const parts = partsOf(answer);
  /** Undefined while loading, and if the price is unknown. */
  return (service: CarePathService, position: number): PricedPart | undefined => {
    const part = parts[position];
    const { carePathServiceHeader: header, providerDetails: chosen } = service;
    if (!part || !chosen) return undefined;
    return part.title === header?.displayTag || part.provider === chosen.displayName ? part : undefined;
  };
}
