import type { ViewProps } from 'react-native';

/** For the app's outermost view: screen readers speak the language of its texts, not the phone's own. */
export const useSpokenLanguage = (language: string): ViewProps => ({ accessibilityLanguage: language });
