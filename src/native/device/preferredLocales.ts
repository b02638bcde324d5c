import { Platform, Settings } from 'react-native';

/** The languages that the member has chosen for the phone, such as "es-US". Android tells only the first. */
export function preferredLocales(): readonly string[] {
  const chosen: unknown = Platform.OS === 'ios' && Settings.get('AppleLanguages');
  return Array.isArray(chosen) ? chosen : [new Intl.DateTimeFormat().resolvedOptions().locale];
}
