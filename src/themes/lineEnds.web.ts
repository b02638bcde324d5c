import type { TextStyle } from 'react-native';

/** Titles have lines of one length, and sentences no word alone in the last. Names break where they are full. */
export const lineEnds = {
  title: { textWrapStyle: 'balance' } as unknown as TextStyle,
  base: { textWrapStyle: 'pretty' } as unknown as TextStyle,
};
