import type { TextStyle } from 'react-native';

/** For text that belongs together, such as a phone number. Phones keep it in one line by themselves. */
export const unbroken: TextStyle | undefined = undefined;
