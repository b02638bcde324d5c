import type { LinkedLayout } from '@/module/FeatureHost';
import FindCareContainer from './FindCareContainer';

/** Virtual care, for links that lead there from outside. */
export default function VirtualHealthContainer({ screen = 'virtualVisit', ...params }: LinkedLayout) {
  return <FindCareContainer screen={screen} {...params} />;
}
