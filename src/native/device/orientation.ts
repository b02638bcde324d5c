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

/** A device that refuses shows the app as it is held. */
const attempt = (change: () => Promise<unknown>) => void change().catch(() => {});

/** How many want the phone to turn: a film that fills the screen may belong to a page that turns too. */
let turning = 0;

/** Phones hold the app upright, tablets turn it freely. */
export function startOrientationRules(): () => void {
  if (!isTablet) {
    if (!turning) attempt(() => lockAsync(OrientationLock.PORTRAIT_UP));
    return () => {};
  }
  attempt(unlockAsync);
  if (Platform.OS !== 'android') return () => {};
  // Android turns an app that nobody sees. It must come back as it was left.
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
