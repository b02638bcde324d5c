import type { TextStyle } from 'react-native';

/**
 * Browsers would break a phone number after its first hyphen. With this, it moves to a new line instead, and
 * is only broken if it is longer than that. The padding enlarges the touch area without moving any lines.
 */
export const unbroken = {
  display: 'inline-block',
  paddingVertical: 4,
  marginVertical: -4,
} as unknown as TextStyle;
