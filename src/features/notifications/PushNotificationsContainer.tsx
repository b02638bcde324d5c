import { FeatureHost } from '@/module/FeatureHost';
import { layouts } from './screens';

export default function PushNotificationsContainer() {
  return <FeatureHost name="Notifications" layouts={layouts} link={{}} layoutOf={() => 'frog'} />;
}
