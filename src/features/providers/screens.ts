import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';

const providerRating = () => import('./rating/ProviderRating');
const olderRating = () => import('./older/OlderProviderRating');

/** One provider: who they are, what a visit costs, what others say. */
export const layouts = {
  redesign: {
    providerDetails: () => import('./details/ProviderDetails'),
    compareProviderDetail: () => import('./compare/CompareProviderDetail'),
    ...needsCover({ virtualVisit: () => import('./virtual/VirtualVisit') }),
    providerReviews: () => import('./reviews/ProviderReviews'),
    providerRating,
    // Cards of the care team ask for it by this name.
    ProviderRating: providerRating,
  },
  /** What the older generations show in their own way. */
  older: {
    providerDetails: () => import('./older/OlderProviderDetails'),
    ...needsCover({ virtualVisit: () => import('./older/OlderVirtualVisit') }),
    providerReviews: () => import('./older/OlderProviderReviews'),
    providerRating: olderRating,
    ProviderRating: olderRating,
  },
} satisfies Layouts;
