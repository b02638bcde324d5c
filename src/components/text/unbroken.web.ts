import type { TextStyle } from 'react-native';

/** Browsers would break a phone number after its first hyphen. The room around it is for the finger, and moves no line. */
export const unbroken = { whiteSpace: 'nowrap', paddingVertical: 4 } as TextStyle;
