import type { TextInputProps } from 'react-native';

/** Makes a field show dots instead of its text. */
export const dots = (): TextInputProps => ({ secureTextEntry: true });
