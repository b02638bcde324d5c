import type { TextStyle } from 'react-native';

/**
 * Titles get lines of similar length, and sentences don't end with a single word on the last line. Names only break
 * when a line is full.
 */
export const lineEnds = {
  title: { textWrapStyle: 'balance' } as unknown as TextStyle,
  base: { textWrapStyle: 'pretty' } as unknown as TextStyle,
};

/** In a box as wide as the longest of several lines, Safari would break this line for a "pretty" end. */
export const ownLineEnds = { textWrapStyle: 'auto' } as unknown as TextStyle;
