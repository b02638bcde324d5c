import type { LinkedLayout } from '@/module/FeatureHost';
import { FindCareHost } from './FindCareHost';

/** Virtual care, for links from outside the app. */
export default function VirtualHealthContainer({ screen = 'virtualVisit', ...params }: LinkedLayout) {
  return <FindCareHost screen={screen} {...params} />;
}
