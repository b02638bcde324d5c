import { Platform } from 'react-native';
import appConfig from '../../../app.json';
import { modelName, osVersion } from './model';

export const appVersion = appConfig.expo.version;

/** How the app introduces this device to the back ends. */
export const deviceRecord = {
  browser: '',
  browserVersion: '',
  deviceChannel: 'MOBILE',
  deviceModel: modelName ?? '',
  nativeAppVersion: appVersion,
  os: Platform.OS,
  osVersion: osVersion ?? '',
  screenResolution: '',
};
