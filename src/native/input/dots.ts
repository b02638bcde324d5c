import type { TextInputProps } from 'react-native';

/** Makes a field show dots instead of its text. */
export const dotsFor = (_autoComplete: TextInputProps['autoComplete']): TextInputProps => ({
  secureTextEntry: true,
});
