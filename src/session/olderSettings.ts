import { makeSlice } from '@/slices/makeSlice';

/** Device settings that older pages read. Most of them change together with the app's own. */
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
