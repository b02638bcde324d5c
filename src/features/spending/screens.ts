/*
 * Maps each generation to functions that import its spending pages, so that a page's code is
 * loaded only when its function is called.
 */
import type { Layouts } from '@/module/FeatureModule';

/** The pages about plan spending, by generation. */
export const layouts = {
  frognew: { accumulators: () => import('./current/PlanUsage') },
  digital: {
    accumulators: () => import('./breakdowns/PlanActivity'),
    pharmacySpending: () => import('./breakdowns/PharmacySpending'),
    planBreakdown: () => import('./breakdowns/FinancialBreakdown'),
    // Unlike the others, this page comes from the shared components.
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
  frog: { accumulators: () => import('./older/FrogDeductibles') },
  legacy: { accumulators: () => import('./older/LegacyDeductibles') },
} satisfies Layouts;
