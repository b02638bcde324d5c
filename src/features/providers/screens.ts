import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';

const providerRating = () => import('./rating/ProviderRating');
const olderRating = () => import('./older/OlderProviderRating');

/** The pages about one provider: their details, prices and reviews. */
export const layouts = {
  redesign: {
    providerDetails: () => import('./details/ProviderDetails'),
    compareProviderDetail: () => import('./compare/CompareProviderDetail'),
    ...needsCover({ virtualVisit: () => import('./virtual/VirtualVisit') }),
    providerReviews: () => import('./reviews/ProviderReviews'),
    providerRating,
    // Cards on the care team use this name.
    ProviderRating: providerRating,
  },
  /** Pages that are different in the older generations. */
  older: {
    providerDetails: () => import('./older/OlderProviderDetails'),
    ...needsCover({ virtualVisit: () => import('./older/OlderVirtualVisit') }),
    providerReviews: () => import('./older/OlderProviderReviews'),
    providerRating: olderRating,
    ProviderRating: olderRating,
  },
} satisfies Layouts;
