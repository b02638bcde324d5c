import type { ReviewedProvider } from '@/services/member/reviews';
import { FindCareHost } from './FindCareHost';

interface ProviderReviewsParams extends ReviewedProvider {
  displayName?: string;
}

/** Patients' reviews of a single provider, for pages that know which one. */
export default function ProviderReviewsContainer({ displayName, ...keys }: ProviderReviewsParams) {
  return <FindCareHost layout="frog" screen="providerReviews" provider={{ displayName }} {...keys} />;
}
