import Notifications from '../Notifications';
import type { ListVariant } from '../useNotifications';

const OLDER: ListVariant = { removesAtOnce: true };

/** The list as the older platform knows it. */
export default function NotificationsView() {
  return <Notifications variant={OLDER} />;
}
