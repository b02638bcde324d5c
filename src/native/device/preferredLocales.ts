import { Platform, Settings } from 'react-native';

/** The languages chosen for the phone, such as "es-US". Android gives only the first one. */
export function preferredLocales(): readonly string[] {
  const chosen: unknown = Platform.OS === 'ios' && Settings.get('AppleLanguages');
  return Array.isArray(chosen) ? chosen : [new Intl.DateTimeFormat().resolvedOptions().locale];
}
