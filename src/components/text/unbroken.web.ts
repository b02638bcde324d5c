import type { TextStyle } from 'react-native';

/**
 * Browsers would break a phone number after its first hyphen. This one begins a new line instead, and breaks only where
 * it is longer than that. The room around it is for the finger, and moves no line.
 */
export const unbroken = {
  display: 'inline-block',
  paddingVertical: 4,
  marginVertical: -4,
} as unknown as TextStyle;
