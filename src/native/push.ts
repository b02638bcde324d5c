import type { NotificationResponse } from 'expo-notifications';

export interface PushReceiver {
  /** With the address of this device, now and whenever it changes. Never when the member wants no messages. */
  onToken: (token: string) => void;
  /** The member pressed a message, perhaps before the app was open. Some tell of a conversation. */
  onPress: (caseId?: string) => void;
  /** A message came while the app was open. */
  onArrival: () => void;
}

/** What else a message holds is nobody's concern. */
function caseIn({ notification }: NotificationResponse) {
  const { caseId } = notification.request.content.data ?? {};
  return typeof caseId === 'string' ? caseId : undefined;
}

async function listen({ onToken, onPress, onArrival }: PushReceiver) {
  const push = await import('expo-notifications');
  const open = (response: NotificationResponse) => {
    push.clearLastNotificationResponse();
    onPress(caseIn(response));
  };
  const last = push.getLastNotificationResponse();
  if (last) open(last);
  push.addNotificationResponseReceivedListener(open);
  push.addNotificationReceivedListener(onArrival);
  push.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: true,
    }),
  });

  // Android asks for the permission only when there is a channel.
  const { DEFAULT: importance } = push.AndroidImportance;
  await push.setNotificationChannelAsync('default', { name: 'Messages', importance });
  const { granted } = await push.requestPermissionsAsync();
  if (!granted) return;
  push.addPushTokenListener(({ data }) => onToken(String(data)));
  onToken(String((await push.getDevicePushTokenAsync()).data));
}

let listening: Promise<void> | undefined;

/** Listens for the rest of the app's life. A device without push messages never calls back. */
export function startPush(receiver: PushReceiver) {
  listening ??= listen(receiver).catch((error: Error) => console.log('[Push]', error.message));
  return listening;
}

/** Shows the number of unread messages on the app's icon, where the phone has room for one. */
export async function showBadge(count: number) {
  const push = await import('expo-notifications');
  await push.setBadgeCountAsync(count).catch(() => false);
}
