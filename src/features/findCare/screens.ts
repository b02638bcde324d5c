import type { Layouts } from '@/module/FeatureModule';

/** Finding care, from the search field to the list of providers. */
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
  /** Starts with the list. */
  frog: { findCare: () => import('./older/ProviderList') },
  /** Has a start page, and the same list. */
  navreimagined: {
    findCare: () => import('./older/Landing'),
    providerSearch: () => import('./older/ProviderList'),
  },
  /** The older platform's search. */
  legacy: {
    findCare: () => import('./older/OlderFindCare'),
    specialities: () => import('./older/Specialities'),
    ProviderTypeInfo: () => import('./older/ProviderTypeInfo'),
    DoctorList: () => import('./older/DoctorList'),
  },
} satisfies Layouts;
