import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { Layouts } from '@/module/FeatureModule';
import { isServedDigitally } from './selectors';

/** Health savings, by generation. */
const layouts: Layouts = {
  frognew: {
    FinancialSummary: () => import('./current/FinancialSummary'),
    Disclaimer: () => import('@/components/outside/LeavingPage'),
  },
  frog: { hsa: () => import('./older/Hsa') },
};

const layoutOf = (root: object) => (isServedDigitally(root) ? 'frognew' : 'frog');

export default function HsaContainer(link: LinkedLayout) {
  return <FeatureHost name="HSA" layouts={layouts} link={link} layoutOf={layoutOf} />;
}
