import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import NotificationList from './NotificationList';
import type { ListVariant } from './useNotifications';

const CURRENT: ListVariant = { isCvk: true };

/** The notifications that the plan has sent to the member's phone. */
export default function Notifications({ variant = CURRENT }: { variant?: ListVariant }) {
  return (
    <>
      <AppHeader title="pushNotifications" />
      <Screen>
        <NotificationList variant={variant} />
      </Screen>
    </>
  );
}
