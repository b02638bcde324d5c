import { FeatureHost, type LinkedLayout } from '@/framework/module/FeatureHost';
import type { Layouts } from '@/framework/module/FeatureModule';
import { isServedDigitally } from './selectors';

/** Health savings, by generation. */
const layouts: Layouts = {
  frognew: {
    FinancialSummary: () => import('./frognew/FinancialSummary'),
    Disclaimer: () => import('@/components/LeavingPage'),
  },
  frog: { hsa: () => import('./frog/Hsa') },
};

const layoutOf = (root: object) => (isServedDigitally(root) ? 'frognew' : 'frog');

export default function HsaContainer(link: LinkedLayout) {
  return <FeatureHost name="HSA" layouts={layouts} link={link} layoutOf={layoutOf} />;
}
