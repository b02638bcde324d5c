import Constants from 'expo-constants';
import { Platform } from 'react-native';
import appConfig from '../../app.json';

const { android, ios, version } = appConfig.expo;
const { platform } = Constants;
/** Browsers have none. */
const build = String(platform?.ios?.buildNumber ?? platform?.android?.versionCode ?? '');

/** The app as it is installed here, and how it names itself to web pages. */
export const installation = {
  bundleId: Platform.OS === 'ios' ? ios.bundleIdentifier : android.package,
  build,
  version,
  readableVersion: build ? `${version}.${build}` : version,
};

export const readUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? '';
