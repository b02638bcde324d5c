export interface PushReceiver {
  /** With the address of this device, now and whenever it changes. Never when the member wants no messages. */
  onToken: (token: string) => void;
  /** The member pressed a message, perhaps before the app was open. */
  onPress: () => void;
}

async function listen({ onToken, onPress }: PushReceiver) {
  const push = await import('expo-notifications');
  const open = () => {
    push.clearLastNotificationResponse();
    onPress();
  };
  if (push.getLastNotificationResponse()) open();
  push.addNotificationResponseReceivedListener(open);
  push.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: false,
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
