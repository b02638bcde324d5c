import type { Store } from 'redux';
import { disableSaveUsrID, disableTouchID, enableTouchID } from '@/native/signIn/biometricAuthentication';
import { storeCredentials } from '@/native/signIn/loginAuthentication';
import { login } from './login';
import { settings } from './settings';
import { storeAccessAndRefreshToken } from './tokenPair';
import { getRefreshTokenForAPI, getSession, storeAccessTokenForAPI, userIdIn } from './tokens';

const { actions } = settings;

/** Keeps the signed-in member's next sign-in on this device, for their face or finger. All of it, or nothing. */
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

/** Somebody else may hold the open phone, and show their own face: the next sign-in takes the password once more. */
export async function keepNextSignIn({ dispatch }: Pick<Store, 'dispatch'>) {
  await enableTouchID();
  dispatch(actions.changeTouchEnabled(true));
}

/** Forgets the sign-in that waits for a face or finger. */
export async function turnOffDeviceSignIn({ dispatch }: Pick<Store, 'dispatch'>) {
  await disableTouchID();
  dispatch(actions.changeTouchEnabled(false));
  dispatch(actions.changeCredentialStored(false));
}

/** Forgets who signs in here. */
export async function forgetUserId({ dispatch }: Pick<Store, 'dispatch'>) {
  await disableSaveUsrID();
  dispatch(actions.changeSaveUserIdEnabled(false));
  dispatch(actions.changeSaveUserIdStored(false));
  dispatch(login.actions.changeUserName(null));
}
