import { FeatureHost } from '@/framework/module/FeatureHost';
import type { Layouts } from '@/framework/module/FeatureModule';
import { getRoute } from '@/services/route';
import { type SpendingLink, spendingLayout } from './layoutRules';

/** Plan spending, by generation. */
const layouts: Layouts = {
  frognew: { accumulators: () => import('./frognew/PlanUsage') },
  digital: {
    accumulators: () => import('./digital/PlanActivity'),
    pharmacySpending: () => import('./digital/PharmacySpending'),
    planBreakdown: () => import('./digital/FinancialBreakdown'),
    Disclaimer: () => import('@/components/LeavingPage'),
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
