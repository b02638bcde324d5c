import type { TextStyle } from 'react-native';

/** Browsers would break a phone number after its first hyphen. */
export const unbroken = { whiteSpace: 'nowrap' } as TextStyle;
