import { Linking, Platform } from 'react-native';
import { installation } from '../storage/installation';

export type SettingsPage = 'notifications' | 'location' | 'app';

const ANDROID_PAGES = {
  notifications: () =>
    Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: installation.bundleId },
    ]),
  location: () => Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS'),
  app: () => Linking.openSettings(),
};

export const hasDeviceSettings = true;

/** Opens the phone's own settings for this app. iPhones have all of them on one page. */
export function openDeviceSettings(page: SettingsPage) {
  const open = Platform.OS === 'android' ? ANDROID_PAGES[page] : ANDROID_PAGES.app;
  open().catch(() => Linking.openSettings().catch(() => {}));
}
