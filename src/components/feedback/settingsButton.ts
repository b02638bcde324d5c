import { hasDeviceSettings, openDeviceSettings } from '@/native/device/deviceSettings';

/** For `showAlert`, where the member has to allow something in the device's settings. Browsers have none to open. */
export const settingsButton = (title: string) =>
  hasDeviceSettings ? [{ title, onPress: () => openDeviceSettings('app') }] : [];
