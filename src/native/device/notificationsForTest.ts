import type { NotificationResponse } from 'expo-notifications';

/** Replaces "expo-notifications" in tests: a phone that allows no messages unless a test says so. */
export const phone = {
  /** The push token, by which messages reach it. */
  address: 'token-1' as string | undefined,
  isAllowed: false,
  timesAsked: 0,
  /** The name of the app's messages in the phone's settings. */
  channel: '',
  move: (_address: string) => {},
  press: (_response: NotificationResponse) => {},
  receive: () => {},
};

export const AndroidImportance = { DEFAULT: 5 };
export const getLastNotificationResponse = () => null;
export const clearLastNotificationResponse = () => {};
export const setNotificationHandler = () => {};
export async function setNotificationChannelAsync(_id: string, { name }: { name: string }) {
  phone.channel = name;
}
export const setBadgeCountAsync = async () => true;

export async function getDevicePushTokenAsync() {
  if (phone.address === undefined) throw new Error('No message reaches this phone.');
  return { data: phone.address };
}

export async function requestPermissionsAsync() {
  phone.timesAsked += 1;
  return { granted: phone.isAllowed };
}

export const getPermissionsAsync = async () => ({ granted: phone.isAllowed });

export function addPushTokenListener(listener: (token: { data: string }) => void) {
  phone.move = data => listener({ data });
}

export function addNotificationResponseReceivedListener(listener: typeof phone.press) {
  phone.press = listener;
}

export function addNotificationReceivedListener(listener: typeof phone.receive) {
  phone.receive = listener;
}
