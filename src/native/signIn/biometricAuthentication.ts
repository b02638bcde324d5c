import { readItem, storeItem } from '../storage/userDefaults';
import { hasRefreshToken, storeRefreshToken } from './lockedToken';
import { deleteUserId, readCredentials, readUserId, removeCredentials } from './loginAuthentication';
import { readSensor, type SensorState } from './sensor';

/** "AUTHENTICATED": a member's sign-in waits for their face or finger. "ENABLED": nothing is kept yet. */
export type BiometricStatus = Exclude<SensorState, 'READY'> | 'AUTHENTICATED' | 'ENABLED' | 'DISABLED';
export type SaveUserIdStatus = 'SAVED' | 'UNSAVED' | 'NO PASSCODE' | 'UNAVAILABLE';

// The secure store of an iPhone outlives the app. These switches go with it, and what was kept counts no more.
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

/** Forgets all that it can: one thing that stays is no reason to keep the others. */
export const disableTouchID = () =>
  Promise.allSettled([storeItem('', TOUCH_ID), storeRefreshToken(''), removeCredentials()]);

export async function checkSaveUserIdStatus(): Promise<SaveUserIdStatus> {
  const sensor = await readSensor();
  if (sensor === 'UNAVAILABLE' || sensor === 'NO PASSCODE') return sensor;
  return (await readItem(SAVE_USER_ID)) === ON && (await readUserId()) ? 'SAVED' : 'UNSAVED';
}

export const enableSaveUsrID = () => storeItem(ON, SAVE_USER_ID);

export const disableSaveUsrID = () => Promise.allSettled([storeItem('', SAVE_USER_ID), deleteUserId()]);
