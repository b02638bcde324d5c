import type { Store } from '@reduxjs/toolkit';
import { jwtDecode } from 'jwt-decode';
import { disableTouchID, enableTouchID } from '@/native/biometricAuthentication';
import { storeCredentials } from '@/native/loginAuthentication';
import { settings } from './settings';
import { storeAccessAndRefreshToken } from './tokenPair';
import { getRefreshTokenForAPI, storeAccessTokenForAPI } from './tokens';

const { actions } = settings;

/** Keeps the signed-in member's next sign-in on this device, for their face or finger. All of it, or nothing. */
export async function turnOnDeviceSignIn(store: Store<object>) {
  const { dispatch, getState } = store;
  const accessToken = storeAccessTokenForAPI() ?? '';
  const refreshToken = getRefreshTokenForAPI();
  try {
    await enableTouchID();
    await storeCredentials(jwtDecode(accessToken).sub ?? '');
    dispatch(actions.changeTouchEnabled(true));
    dispatch(actions.changeCredentialStored(true));
    // From now on the refresh token lives in the device's secure store.
    await storeAccessAndRefreshToken({ accessToken, refreshToken }, dispatch, getState());
  } catch (error) {
    await turnOffDeviceSignIn(store);
    throw error;
  }
}

export async function turnOffDeviceSignIn({ dispatch }: Store<object>) {
  dispatch(actions.changeTouchEnabled(false));
  dispatch(actions.changeCredentialStored(false));
  await disableTouchID();
}
