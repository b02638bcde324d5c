import type { Layouts } from '@/module/FeatureModule';

/** The pages about health savings, by generation. */
export const layouts = {
  frognew: {
    FinancialSummary: () => import('./current/FinancialSummary'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
  frog: { hsa: () => import('./older/Hsa') },
} satisfies Layouts;
