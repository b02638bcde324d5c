import { DeviceType, deviceType } from 'expo-device';
import {
  getOrientationAsync,
  lockAsync,
  Orientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';
import { AppState, Platform } from 'react-native';

const isTablet = deviceType === DeviceType.TABLET;

const isUpright = (orientation: Orientation) =>
  orientation === Orientation.PORTRAIT_UP || orientation === Orientation.PORTRAIT_DOWN;

const keepAsItIs = async () =>
  lockAsync(isUpright(await getOrientationAsync()) ? OrientationLock.PORTRAIT : OrientationLock.LANDSCAPE);

/** If a device refuses, the app stays in whatever orientation it has. */
const attempt = (change: () => Promise<unknown>) => void change().catch(() => {});

/** How many callers want the phone to turn: a full-screen video may be on a page that can turn too. */
let turning = 0;

/** Phones keep the app upright, tablets turn it freely. */
export function startOrientationRules(): () => void {
  if (!isTablet) {
    if (!turning) attempt(() => lockAsync(OrientationLock.PORTRAIT_UP));
    return () => {};
  }
  attempt(unlockAsync);
  if (Platform.OS !== 'android') return () => {};
  // Android also turns apps in the background. Locked, the app comes back as the member left it.
  const listener = AppState.addEventListener('change', state =>
    attempt(state === 'active' ? unlockAsync : keepAsItIs),
  );
  return () => listener.remove();
}

/** Lets a phone turn until the returned function is called. */
export function letPhoneTurn(): () => void {
  if (isTablet) return () => {};
  turning += 1;
  attempt(unlockAsync);
  return () => {
    turning -= 1;
    if (turning === 0) attempt(() => lockAsync(OrientationLock.PORTRAIT_UP));
  };
}
