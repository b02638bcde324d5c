/*
 * Shows the shared notification list in its older variant and counts a visit each time it mounts,
 * but only on the U65 route.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { trackVisit } from '@/member/trackVisit';
import { getRoute } from '@/services/platform';
import Notifications from '../Notifications';
import type { ListVariant } from '../useNotifications';

const OLDER: ListVariant = { removesAtOnce: true, tellsFailure: true };

/** The list of notifications on the older platform. */
export default function NotificationsView() {
  const store = useStore<object>();
  useEffect(() => {
    // The route is read when the effect runs, so it must be set before mounting.
    if (getRoute() === 'U65') trackVisit(store, 'PUSHNOTIFICATIONS');
  }, [store]);
  return <Notifications variant={OLDER} />;
}
