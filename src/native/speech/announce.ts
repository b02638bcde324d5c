import { AccessibilityInfo } from 'react-native';

/** Says something new on the page to whoever listens to it, after what is being said: an iPhone would drop one of both. */
export const announce = (words: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });

/** Whether the device itself says what changes in a text that is marked for it. */
export const saysChanges = false;

/** Phones keep nothing of what they have said. */
export const fallSilent = () => {};
