import { AccessibilityInfo } from 'react-native';

/** Says something new on the page to whoever listens to it. */
export const announce = (words: string) => AccessibilityInfo.announceForAccessibility(words);

/** Phones keep nothing of what they have said. */
export const fallSilent = () => {};
