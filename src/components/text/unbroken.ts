import type { TextStyle } from 'react-native';

/** For words that belong together, such as a phone number. Phones keep those in one line by themselves. */
export const unbroken: TextStyle | undefined = undefined;
