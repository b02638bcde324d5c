import { makeSlice } from '@/slices/makeSlice';

/** What older pages read of the device. Most of it changes together with the app's own settings. */
export const setting = makeSlice(
  'setting',
  {
    holds: 'device',
    state: {
      touchEnabled: false,
      credentialStored: false,
      saveUserIdEnabled: false,
      saveUserIdStored: false,
      touchAvailable: false,
      geolocationEnabled: false,
      pushEnabled: false,
      isPortrait: true,
      appLocation: 'Member',
    },
    calls: {},
    shared: [
      'changeTouchEnabled',
      'changeCredentialStored',
      'changeSaveUserIdEnabled',
      'changeSaveUserIdStored',
      'changeTouchAvailable',
      'changeOrientation',
      'changeGeolocationEnabled',
    ],
  },
  {
    changeTouchEnabled: 'touchEnabled',
    changeCredentialStored: 'credentialStored',
    changeSaveUserIdEnabled: 'saveUserIdEnabled',
    changeSaveUserIdStored: 'saveUserIdStored',
    changeTouchAvailable: 'touchAvailable',
    changeGeolocationEnabled: 'geolocationEnabled',
    changePushEnabled: 'pushEnabled',
    changeOrientation: 'isPortrait',
    changeAppLocation: 'appLocation',
  },
);
