import type { TextStyle } from 'react-native';
import type { fonts } from './fonts';

/** How browsers end the lines of a text, by its family. Phones are asked for it by `AppText`. */
export const lineEnds: Partial<Record<keyof typeof fonts.type, TextStyle>> = {};
