import { useCostsWhileShown } from '@/care/search/useCostsWhileShown';
import { useEndShopping } from '@/care/search/useEndShopping';
import type { Wanted } from '@/care/search/wanted';
import { getFindCareLayout } from '@/care/select/planType';
import type { ProviderFacts } from '@/care/selectors';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { ReviewedProvider } from '@/services/member/reviews';
import { layouts } from './screens';

export interface FindCareParams extends LinkedLayout, ReviewedProvider {
  /** What a list of results is about. Whoever leads here knows what the member needs. */
  wanted?: Wanted;
  /** The provider that "providerDetails" shows, and which of their offices. */
  providerKey?: string;
  providerAddressKey?: string | number;
  providerId?: string;
  /** Whom "providerReviews" is about. */
  provider?: ProviderFacts;
}

/** Finding care, whichever route leads to it. */
export function FindCareHost({ layout, screen, wanted, ...params }: FindCareParams) {
  useEndShopping();
  useCostsWhileShown();
  const opened = screen || (wanted ? 'providerSearch' : 'findCare');
  return (
    <FeatureHost
      name="CareTeam"
      layouts={layouts}
      link={{ layout, screen: opened }}
      layoutOf={getFindCareLayout}
      screen={opened}
      params={{ ...params, wanted }}
    />
  );
}
