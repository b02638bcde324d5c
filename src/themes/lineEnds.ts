import type { TextStyle } from 'react-native';
import type { fonts } from './fonts';

/** How browsers break the lines of a text, by font family. On phones, `AppText` does this. */
export const lineEnds: Partial<Record<keyof typeof fonts.type, TextStyle>> = {};

/** For texts with line ends of their own, such as addresses. */
export const ownLineEnds: TextStyle = {};
