import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';
import { getSupportLayout } from './selectors';

export default function SupportContainer(link: LinkedLayout) {
  return (
    <FeatureHost
      name="Support"
      layouts={layouts}
      link={link}
      layoutOf={getSupportLayout}
      // Only the older generation has several pages.
      screen={link.screen}
    />
  );
}
