import { hasDeviceSettings, openDeviceSettings } from '@/native/device/deviceSettings';

/** For a `showAlert` about something to allow in the device's settings. Browsers can't open theirs. */
export const settingsButton = (title: string) =>
  hasDeviceSettings ? [{ title, onPress: () => openDeviceSettings('app') }] : [];
