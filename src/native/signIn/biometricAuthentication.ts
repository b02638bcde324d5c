import { readItem, storeItem } from '../storage/userDefaults';
import { hasRefreshToken, storeRefreshToken } from './lockedToken';
import { deleteUserId, readCredentials, readUserId, removeCredentials } from './loginAuthentication';
import { readSensor, type SensorState } from './sensor';

/** "AUTHENTICATED": a sign-in is stored for the member's face or finger. "ENABLED": none is stored yet. */
export type BiometricStatus = Exclude<SensorState, 'READY'> | 'AUTHENTICATED' | 'ENABLED' | 'DISABLED';
export type SaveUserIdStatus = 'SAVED' | 'UNSAVED' | 'NO PASSCODE' | 'UNAVAILABLE';

// An iPhone's secure store survives removing the app. Without these switches, its content doesn't count.
const TOUCH_ID = 'touchIdSwitch';
const SAVE_USER_ID = 'saveUserIdSwitch';
const ON = 'on';

export async function checkBiometricStatus(): Promise<BiometricStatus> {
  const sensor = await readSensor();
  if (sensor !== 'READY') return sensor;
  if ((await readItem(TOUCH_ID)) !== ON) return 'DISABLED';
  return (await readCredentials()) && (await hasRefreshToken()) ? 'AUTHENTICATED' : 'ENABLED';
}

export const enableTouchID = () => storeItem(ON, TOUCH_ID);

/** Forgets as much as it can: if one item can't be removed, the others still are. */
export const disableTouchID = () =>
  Promise.allSettled([storeItem('', TOUCH_ID), storeRefreshToken(''), removeCredentials()]);

export async function checkSaveUserIdStatus(): Promise<SaveUserIdStatus> {
  const sensor = await readSensor();
  if (sensor === 'UNAVAILABLE' || sensor === 'NO PASSCODE') return sensor;
  return (await readItem(SAVE_USER_ID)) === ON && (await readUserId()) ? 'SAVED' : 'UNSAVED';
}

export const enableSaveUsrID = () => storeItem(ON, SAVE_USER_ID);

export const disableSaveUsrID = () => Promise.allSettled([storeItem('', SAVE_USER_ID), deleteUserId()]);
