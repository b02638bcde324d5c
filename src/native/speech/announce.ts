import { AccessibilityInfo } from 'react-native';

/** Reads new text to screen reader users after the current speech: an iPhone would drop one of the two. */
export const announce = (words: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });

/** Whether the device itself reads out changes in a text that is marked for it. */
export const saysChanges = false;

/** Phones keep nothing of what was read out. */
export const fallSilent = () => {};
