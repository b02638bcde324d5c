import { useAnswer } from '@/module/useAnswer';
import type { ReviewSummary } from '@/services/member/reviews';
import { providerCalls } from '../calls/providerCalls';
import type { ProviderFacts } from '../selectors';
import { myCareTeam } from '../state';

const NO_REVIEWS: ReviewSummary = { reviewsCount: 0 };

/** Patients' ratings for the providers in a list, or null until they are loaded. The list also works without them. */
export function useReviews(providers: readonly ProviderFacts[]) {
  const fivePartKeys = providers.flatMap(({ providerFivePartKeys }) => providerFivePartKeys ?? []);
  const { answer } = useAnswer(
    myCareTeam,
    providerCalls.getProviderStarRating,
    fivePartKeys.length ? { fivePartKeys } : undefined,
  );
  return ({ providerFivePartKeys: keys }: ProviderFacts): ReviewSummary | null => {
    if (!answer) return null;
    const isOwn = ({ fivePartKey }: ReviewSummary) => fivePartKey?.providerNumber === keys?.providerNumber;
    return (keys?.providerNumber && answer.reviewSummary?.find(isOwn)) || NO_REVIEWS;
  };
}
