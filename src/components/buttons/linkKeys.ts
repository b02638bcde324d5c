import type { TextProps } from 'react-native';

/** What a link inside a sentence needs to work from a keyboard: phones see to it themselves. */
export const linkKeys = (_press: NonNullable<TextProps['onPress']>): object => ({});
