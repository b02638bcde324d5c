import { nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';
import appConfig from '../../../app.json';

const { android, ios, version } = appConfig.expo;
const { expoConfig } = Constants;
/** Browsers have none. */
const build = nativeBuildVersion ?? '';

/** The app as it is installed here, and how it names itself to web pages. */
export const installation = {
  /** Each brand's app has its own, which the build knows. */
  bundleId:
    Platform.OS === 'ios'
      ? (expoConfig?.ios?.bundleIdentifier ?? ios.bundleIdentifier)
      : (expoConfig?.android?.package ?? android.package),
  build,
  version,
  readableVersion: build ? `${version}.${build}` : version,
};

export const readUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? '';
