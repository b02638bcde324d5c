import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';
import { isServedDigitally } from './selectors';

const layoutOf = (root: object) => (isServedDigitally(root) ? 'frognew' : 'frog');

export default function HsaContainer(link: LinkedLayout) {
  return <FeatureHost name="HSA" layouts={layouts} link={link} layoutOf={layoutOf} />;
}
