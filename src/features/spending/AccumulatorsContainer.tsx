import { FeatureHost } from '@/module/FeatureHost';
import type { Layouts } from '@/module/FeatureModule';
import { getRoute } from '@/services/route';
import { type SpendingLink, spendingLayout } from './layoutRules';

/** Plan spending, by generation. */
const layouts: Layouts = {
  frognew: { accumulators: () => import('./current/PlanUsage') },
  digital: {
    accumulators: () => import('./breakdowns/PlanActivity'),
    pharmacySpending: () => import('./breakdowns/PharmacySpending'),
    planBreakdown: () => import('./breakdowns/FinancialBreakdown'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
  frog: { accumulators: () => import('./older/FrogDeductibles') },
  legacy: { accumulators: () => import('./older/LegacyDeductibles') },
};

/** Links name screens as the web does. */
const SCREENS: Readonly<Record<string, string>> = { '/planBreakdown': 'planBreakdown' };

export default function AccumulatorsContainer(link: SpendingLink) {
  return (
    <FeatureHost
      name="Accumulators"
      layouts={layouts}
      link={link}
      layoutOf={() => spendingLayout(getRoute(), link)}
      screen={SCREENS[link.screen ?? '']}
    />
  );
}
