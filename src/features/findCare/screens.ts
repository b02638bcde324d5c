import type { Layouts } from '@/module/FeatureModule';

/** Finding care, from the question to a list of providers. */
export const layouts = {
  redesign: {
    findCare: () => import('./start/FindCare'),
    quickLinkDetails: () => import('./triage/QuickLinkDetails'),
    careTypes: () => import('./triage/CareTypes'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
    providerSearch: () => import('./results/ProviderSearch'),
    providerMap: () => import('./results/ProviderMap'),
  },
} satisfies Layouts;
