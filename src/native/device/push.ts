import type { NotificationResponse } from 'expo-notifications';
import { wordsForLog } from '../page/errorWords';

type Push = typeof import('expo-notifications');

interface PushReceiver {
  /** The name of the messages in Android's settings. */
  name: string;
  /** Called with this device's token, now and whenever it changes. Never if the member wants no messages. */
  onToken: (token: string) => void;
  /** The member pressed a message, perhaps before the app was open. Some belong to a conversation. */
  onPress: (caseId?: string) => void;
  /** A message arrived while the app was open. */
  onArrival: () => void;
}

let receiver: PushReceiver | undefined;

/** The only part of a message that the app uses. Android and iPhones keep it in different places. */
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
  // Fails on devices that can't get messages, so that their members aren't asked for permission in vain.
  const { data } = await push.getDevicePushTokenAsync();
  // Android asks for permission only once there is a channel.
  const { DEFAULT: importance } = push.AndroidImportance;
  await push.setNotificationChannelAsync('default', { name: receiver?.name || 'Messages', importance });
  const { granted } = await (wasAsked ? push.getPermissionsAsync() : push.requestPermissionsAsync());
  wasAsked = true;
  if (!granted) {
    // The member may still allow it in the phone's settings, so the next start tries again.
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

/** Reports to the latest receiver while the app runs. If no message can arrive yet, call it again later. */
export function startPush(newest: PushReceiver) {
  receiver = newest;
  starting ??= start().catch((error: Error) => {
    console.log('[Push]', wordsForLog(error, error.message));
    starting = undefined;
  });
  return starting;
}

/** Shows the number of unread messages on the app's icon, on phones that support it. */
export async function showBadge(count: number) {
  const push = await import('expo-notifications');
  await push.setBadgeCountAsync(count).catch(() => false);
}
