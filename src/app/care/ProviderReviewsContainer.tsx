import type { ReviewedProvider } from '@/services/member/reviews';
import { FindCareHost } from './FindCareHost';

interface ProviderReviewsParams extends ReviewedProvider {
  displayName?: string;
}

/** What patients say of one provider, for pages that know whom the member means. */
export default function ProviderReviewsContainer({ displayName, ...keys }: ProviderReviewsParams) {
  return <FindCareHost layout="frog" screen="providerReviews" provider={{ displayName }} {...keys} />;
}
