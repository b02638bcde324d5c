import type { Store } from 'redux';
import { disableSaveUsrID, disableTouchID, enableTouchID } from '@/native/signIn/biometricAuthentication';
import { storeCredentials } from '@/native/signIn/loginAuthentication';
import { login } from './login';
import { settings } from './settings';
import { storeAccessAndRefreshToken } from './tokenPair';
import { getRefreshTokenForAPI, getSession, storeAccessTokenForAPI, userIdIn } from './tokens';

const { actions } = settings;

/** Stores this member's sign-in on the device, for face or finger. If any step fails, all of it is undone. */
export async function turnOnDeviceSignIn(store: Store<object>) {
  const { dispatch, getState } = store;
  const accessToken = storeAccessTokenForAPI() ?? '';
  const refreshToken = getRefreshTokenForAPI();
  const session = getSession();
  try {
    await enableTouchID();
    await storeCredentials(userIdIn(accessToken));
    if (getSession() !== session) throw new Error('The member has signed out.');
    dispatch(actions.changeTouchEnabled(true));
    dispatch(actions.changeCredentialStored(true));
    // From now on the refresh token lives in the device's secure store.
    await storeAccessAndRefreshToken({ accessToken, refreshToken }, dispatch, getState());
  } catch (error) {
    await turnOffDeviceSignIn(store);
    throw error;
  }
}

/** Starts with the next password sign-in: whoever holds the open phone now might show their own face. */
export async function keepNextSignIn({ dispatch }: Pick<Store, 'dispatch'>) {
  await enableTouchID();
  dispatch(actions.changeTouchEnabled(true));
}

/** Forgets the sign-in that was stored for a face or finger. */
export async function turnOffDeviceSignIn({ dispatch }: Pick<Store, 'dispatch'>) {
  await disableTouchID();
  dispatch(actions.changeTouchEnabled(false));
  dispatch(actions.changeCredentialStored(false));
}

/** Forgets the user ID that was saved on this device. */
export async function forgetUserId({ dispatch }: Pick<Store, 'dispatch'>) {
  await disableSaveUsrID();
  dispatch(actions.changeSaveUserIdEnabled(false));
  dispatch(actions.changeSaveUserIdStored(false));
  dispatch(login.actions.changeUserName(null));
}
