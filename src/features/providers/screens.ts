import type { Layouts } from '@/module/FeatureModule';

/** One provider: who they are, what a visit costs, what others say. */
export const layouts = {
  redesign: {
    providerDetails: () => import('./details/ProviderDetails'),
    compareProviderDetail: () => import('./compare/CompareProviderDetail'),
    virtualVisit: () => import('./virtual/VirtualVisit'),
    providerReviews: () => import('./reviews/ProviderReviews'),
    providerRating: () => import('./rating/ProviderRating'),
  },
} satisfies Layouts;
