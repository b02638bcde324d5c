import { useCostsWhileShown } from '@/care/search/useCostsWhileShown';
import { useEndShopping } from '@/care/search/useEndShopping';
import type { Wanted } from '@/care/search/wanted';
import { getFindCareLayout } from '@/care/select/planType';
import type { ProviderFacts } from '@/care/selectors';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { ReviewedProvider } from '@/services/member/reviews';
import { layouts } from './screens';

export interface FindCareParams extends LinkedLayout, ReviewedProvider {
  /** What to search for, if whoever opens this page already knows. */
  wanted?: Wanted;
  /** The provider for "providerDetails", and which of their offices. */
  providerKey?: string;
  providerAddressKey?: string | number;
  providerId?: string;
  /** The provider for "providerReviews". */
  provider?: ProviderFacts;
}

/** Finding care, for all routes that lead there. */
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
