import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import NotificationList from './NotificationList';
import type { ListVariant } from './useNotifications';

/** What the plan has sent to the member's phone. */
export default function Notifications({ variant }: { variant?: ListVariant }) {
  return (
    <>
      <AppHeader title="pushNotifications" />
      <Screen>
        <NotificationList variant={variant} />
      </Screen>
    </>
  );
}
