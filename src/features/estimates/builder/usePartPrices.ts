import { useEffect, useEffectEvent } from 'react';
import { estimateCalls } from '@/care/calls/estimateCalls';
import { myCareTeam } from '@/care/state';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { CarePathService } from '@/services/member/estimateRecords';
import { type PricedPart, partsOf } from '../parts';
import { type PricedEstimate, useCostQuestion } from '../priced';

/** Identifies the providers chosen for all parts. Empty if none is chosen. */
const choiceOf = (services: readonly CarePathService[] = []) =>
  services.some(({ providerDetails }) => providerDetails)
    ? services.map(({ providerDetails }) => providerDetails?.providerKey ?? '-').join()
    : '';

/** The prices of the parts with the current providers. Loaded again whenever a provider changes. */
export function usePartPrices(estimate: PricedEstimate, services?: readonly CarePathService[]) {
  const choice = choiceOf(services);
  const question = useCostQuestion(estimate);
  /** For each estimate, the choice of providers for which its price was requested. */
  const [asked, setAsked] = useKeptState<Readonly<Record<string, string>>>('priced choices', {});
  const { state, answer, retry } = useAnswer(
    myCareTeam,
    estimateCalls.getSosCostDetailRequest,
    choice ? question : undefined,
  );
  const before = asked[estimate.estimate];
  const follow = useEffectEvent(() => {
    if (!choice || choice === before) return;
    setAsked({ ...asked, [estimate.estimate]: choice });
    if (before !== undefined) retry();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each estimate has its own choice of providers
  useEffect(() => follow(), [choice, estimate.estimate]);

  const parts = state === 'shown' && choice === before ? partsOf(answer) : [];
  /** Undefined while loading, and if the price is unknown. */
  return (service: CarePathService, position: number): PricedPart | undefined => {
    const part = parts[position];
    const { carePathServiceHeader: header, providerDetails: chosen } = service;
    if (!part || !chosen) return undefined;
    return part.title === header?.displayTag || part.provider === chosen.displayName ? part : undefined;
  };
}
