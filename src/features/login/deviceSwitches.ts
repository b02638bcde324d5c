import type { Store } from 'redux';
import {
  type BiometricStatus,
  checkBiometricStatus,
  checkSaveUserIdStatus,
  type SaveUserIdStatus,
} from '@/native/signIn/biometricAuthentication';
import { readUserId } from '@/native/signIn/loginAuthentication';
import { hasFaceId } from '@/native/signIn/sensor';
import { forgetUserId, turnOffDeviceSignIn } from '@/session/deviceSignIn';
import { login } from '@/session/login';
import { settings } from '@/session/settings';
import { type DeviceEvent, sendDeviceEvent } from './deviceEvents';
import { maskUserId } from './losses';

type AppStore = Pick<Store<object>, 'dispatch' | 'getState'>;

const { actions } = settings;

export const tellOfDevice = ({ getState }: AppStore, event: DeviceEvent, scenario?: string) =>
  sendDeviceEvent(event, settings.read(getState()).faceIdStatus, scenario);

export function turnOffBiometrics(store: AppStore) {
  tellOfDevice(store, 'turningOff');
  return turnOffDeviceSignIn(store);
}

export function turnOffSavedUserId(store: AppStore) {
  tellOfDevice(store, 'userIdTurningOff');
  return forgetUserId(store);
}

/**
 * What happens to biometric sign-in after checking the sensor. A locked one changes nothing, because it will work again
 * later. One that finds no face or finger may be wrong: the stored sign-in rests, and the system itself deletes its key
 * if the member has really removed them.
 */
const ON_VISIT: Record<BiometricStatus, { stored?: 'on' | 'rests' | 'off'; event?: DeviceEvent }> = {
  AUTHENTICATED: { stored: 'on' },
  ENABLED: { stored: 'on', event: 'enabled' },
  DISABLED: { stored: 'off', event: 'disabled' },
  'NOT ENROLLED': { stored: 'rests', event: 'notEnrolled' },
  'NO PASSCODE': { stored: 'off', event: 'noPasscode' },
  LOCKED: { event: 'locked' },
  UNAVAILABLE: { stored: 'rests', event: 'unavailable' },
};

const USER_ID_EVENTS: Record<SaveUserIdStatus, DeviceEvent> = {
  SAVED: 'userIdSaved',
  UNSAVED: 'userIdNotSaved',
  'NO PASSCODE': 'userIdWithoutPasscode',
  UNAVAILABLE: 'userIdUnavailable',
};

/** Reads what the device supports and stores. The member may have changed its settings since the last visit. */
export async function readDevice(store: AppStore): Promise<BiometricStatus> {
  const { dispatch } = store;
  dispatch(actions.updateFaceIdStatus(await hasFaceId()));
  const status = await checkBiometricStatus();
  const { stored, event } = ON_VISIT[status];
  if (stored === 'on' || stored === 'rests') {
    dispatch(actions.changeTouchEnabled(stored === 'on'));
    dispatch(actions.changeCredentialStored(status === 'AUTHENTICATED'));
  }
  if (stored === 'off') await turnOffBiometrics(store);
  if (event) tellOfDevice(store, event);

  const userIdStatus = await checkSaveUserIdStatus();
  if (userIdStatus === 'SAVED') {
    dispatch(actions.changeSaveUserIdEnabled(true));
    dispatch(actions.changeSaveUserIdStored(true));
    dispatch(login.actions.changeUserName(maskUserId(await readUserId())));
  } else if (userIdStatus !== 'UNAVAILABLE') await turnOffSavedUserId(store);
  tellOfDevice(store, USER_ID_EVENTS[userIdStatus]);
  // From now on, the member can change the settings.
  dispatch(actions.changeTouchAvailable(status !== 'UNAVAILABLE'));
  return status;
}
