import type { NotificationResponse } from 'expo-notifications';
import { wordsForLog } from '../page/errorWords';

type Push = typeof import('expo-notifications');

interface PushReceiver {
  /** What the settings of an Android call the messages. */
  name: string;
  /** With the address of this device, now and whenever it changes. Never when the member wants no messages. */
  onToken: (token: string) => void;
  /** The member pressed a message, perhaps before the app was open. Some tell of a conversation. */
  onPress: (caseId?: string) => void;
  /** A message came while the app was open. */
  onArrival: () => void;
}

let receiver: PushReceiver | undefined;

/** What else a message holds is nobody's concern. Androids and iPhones keep it in different places. */
function caseIn({ notification }: NotificationResponse) {
  const { content, trigger } = notification.request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const { caseId } = { ...payload, ...content.data };
  return typeof caseId === 'string' ? caseId : undefined;
}

function listen(push: Push) {
  const open = (response: NotificationResponse) => {
    push.clearLastNotificationResponse();
    receiver?.onPress(caseIn(response));
  };
  const last = push.getLastNotificationResponse();
  if (last) open(last);
  push.addNotificationResponseReceivedListener(open);
  push.addNotificationReceivedListener(() => receiver?.onArrival());
  push.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: true,
    }),
  });
}

let wasAsked = false;

async function register(push: Push) {
  // Fails where no message can arrive, so that nobody is asked for nothing.
  const { data } = await push.getDevicePushTokenAsync();
  // Android asks for the permission only when there is a channel.
  const { DEFAULT: importance } = push.AndroidImportance;
  await push.setNotificationChannelAsync('default', { name: receiver?.name || 'Messages', importance });
  const { granted } = await (wasAsked ? push.getPermissionsAsync() : push.requestPermissionsAsync());
  wasAsked = true;
  if (!granted) {
    // They may still allow it in the phone's settings.
    starting = undefined;
    return;
  }
  push.addPushTokenListener(token => receiver?.onToken(String(token.data)));
  receiver?.onToken(String(data));
}

let isListening = false;

async function start() {
  const push = await import('expo-notifications');
  if (!isListening) listen(push);
  isListening = true;
  await register(push);
}

let starting: Promise<void> | undefined;

/** Tells the newest receiver, for the rest of the app's life. A device that no message reaches yet is tried again. */
export function startPush(newest: PushReceiver) {
  receiver = newest;
  starting ??= start().catch((error: Error) => {
    console.log('[Push]', wordsForLog(error, error.message));
    starting = undefined;
  });
  return starting;
}

/** Shows the number of unread messages on the app's icon, where the phone has room for one. */
export async function showBadge(count: number) {
  const push = await import('expo-notifications');
  await push.setBadgeCountAsync(count).catch(() => false);
}
