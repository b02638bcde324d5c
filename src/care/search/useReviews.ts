import { useAnswer } from '@/module/useAnswer';
import type { ProviderFacts } from '../selectors';
import { providerCalls } from '../slice/providerCalls';
import { myCareTeam } from '../state';

/** How patients rate the providers of a list. A list without them is still a list. */
export function useReviews(providers: readonly ProviderFacts[]) {
  const fivePartKeys = providers.flatMap(({ providerFivePartKeys }) => providerFivePartKeys ?? []);
  const { answer } = useAnswer(
    myCareTeam,
    providerCalls.getProviderStarRating,
    fivePartKeys.length ? { fivePartKeys } : undefined,
  );
  const summaries = answer?.reviewSummary ?? [];
  return ({ providerFivePartKeys: keys }: ProviderFacts) =>
    summaries.find(
      ({ fivePartKey }) => keys?.providerNumber && fivePartKey?.providerNumber === keys.providerNumber,
    );
}
