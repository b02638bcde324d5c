/** For words in another language than the app's: screen readers take a voice that can say them. */
export const spokenIn = (language?: string): object => ({ accessibilityLanguage: language });
