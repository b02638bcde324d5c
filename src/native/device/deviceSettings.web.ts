import type { SettingsPage } from './deviceSettings';

/** A web page can't open the browser's settings. */
export const hasDeviceSettings = false;

export function openDeviceSettings(_page: SettingsPage) {}
