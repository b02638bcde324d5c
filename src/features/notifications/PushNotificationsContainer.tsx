import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function PushNotificationsContainer(link: LinkedLayout) {
  return <FeatureHost name="Notifications" layouts={layouts} link={link} layoutOf={() => 'frog'} />;
}
