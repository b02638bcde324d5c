import { nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';
import appConfig from '../../../app.json';

const { android, ios, version } = appConfig.expo;
const { expoConfig } = Constants;
/** Browsers have no build number. */
const build = nativeBuildVersion ?? '';

/** The installed app, and the name that it gives itself to web pages. */
export const installation = {
  /** Each brand's app has its own, which is set when it is built. */
  bundleId:
    Platform.OS === 'ios'
      ? (expoConfig?.ios?.bundleIdentifier ?? ios.bundleIdentifier)
      : (expoConfig?.android?.package ?? android.package),
  build,
  version,
  readableVersion: build ? `${version}.${build}` : version,
};

export const readUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? '';
