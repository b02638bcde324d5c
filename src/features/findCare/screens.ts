import type { Layouts } from '@/module/FeatureModule';

/** Finding care, from the question to a list of providers. */
export const layouts = {
  redesign: {
    findCare: () => import('./start/FindCare'),
    quickLinkDetails: () => import('./triage/QuickLinkDetails'),
    careTypes: () => import('./triage/CareTypes'),
    traigeSmartSearch: () => import('./triage/TraigeSmartSearch'),
    behavioralHealth: () => import('./triage/BehavioralHealth'),
    behavioralHealthDetail: () => import('./triage/QuickLinkDetails'),
    specialty: () => import('./triage/Specialty'),
    pharmacyHomeDelivery: () => import('./triage/PharmacyHomeDelivery'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
    providerSearch: () => import('./results/ProviderSearch'),
    providerMap: () => import('./results/ProviderMap'),
  },
  /** Begins with the list. */
  frog: { findCare: () => import('./older/ProviderList') },
  /** A start page, and the same list. */
  navreimagined: {
    findCare: () => import('./older/Landing'),
    providerSearch: () => import('./older/ProviderList'),
  },
  /** The search of the older platform. */
  legacy: {
    findCare: () => import('./older/OlderFindCare'),
    specialities: () => import('./older/Specialities'),
    ProviderTypeInfo: () => import('./older/ProviderTypeInfo'),
    DoctorList: () => import('./older/DoctorList'),
  },
} satisfies Layouts;
