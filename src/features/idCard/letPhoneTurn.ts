import { DeviceType, deviceType } from 'expo-device';
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

/** A device that refuses shows the app as it is held. */
const attempt = (change: Promise<unknown>) => void change.catch(() => {});

/** Phones hold the app upright. This lets it turn until the returned function is called. Tablets turn anyway. */
export function letPhoneTurn(): () => void {
  if (deviceType === DeviceType.TABLET) return () => {};
  attempt(unlockAsync());
  return () => attempt(lockAsync(OrientationLock.PORTRAIT_UP));
}
