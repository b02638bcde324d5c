import type { LinkedLayout } from '@/module/FeatureHost';
import { FindCareHost } from './FindCareHost';

/** Virtual care, for links that lead there from outside. */
export default function VirtualHealthContainer({ screen = 'virtualVisit', ...params }: LinkedLayout) {
  return <FindCareHost screen={screen} {...params} />;
}
