import { useAnswer } from '@/module/useAnswer';
import type { ReviewSummary } from '@/services/member/reviews';
import { providerCalls } from '../calls/providerCalls';
import type { ProviderFacts } from '../selectors';
import { myCareTeam } from '../state';

const NO_REVIEWS: ReviewSummary = { reviewsCount: 0 };

/** How patients rate the providers of a list; null until that is known. A list without ratings is still a list. */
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
