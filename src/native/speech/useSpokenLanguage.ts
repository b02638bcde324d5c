import type { ViewProps } from 'react-native';

/** For the app's outermost view: screen readers speak the language of its texts, whatever the phone's own is. */
export const useSpokenLanguage = (language: string): ViewProps => ({ accessibilityLanguage: language });
