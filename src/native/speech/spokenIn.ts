/** For text in another language than the app's: screen readers switch to a matching voice. */
export const spokenIn = (language?: string): object => ({ accessibilityLanguage: language });
