import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { keyStop } from '@/native/keyStop';
import { colors } from '@/themes/colors';
import { type TextVariant, text } from '@/themes/text';

/** These are headings for a screen reader too, on the level given. */
const headings: Partial<Record<TextVariant, number>> = { greeting: 1, title: 1, header: 1, heading: 2 };

/** Larger than this, a greeting's longest word no longer fits on a phone. */
const largestGreeting = 1.8;

export interface AppTextProps extends TextProps {
  ref?: Ref<Text>;
  variant?: TextVariant;
  color?: string;
  centered?: boolean;
}

/** All text of the app. With `onPress` it is a link, also inside a sentence. */
export function AppText({ variant = 'body', color, centered, style, onPress, ...rest }: AppTextProps) {
  const level = headings[variant];
  return (
    <Text
      maxFontSizeMultiplier={variant === 'greeting' ? largestGreeting : undefined}
      {...(level ? { role: 'heading', 'aria-level': level } : null)}
      {...(onPress ? { role: 'link', onPress, ...keyStop() } : null)}
      style={[
        text[variant],
        onPress ? styles.link : null,
        color ? { color } : null,
        centered ? styles.centered : null,
        style,
      ]}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  link: { color: colors.hyperlinkPrimary, textDecorationLine: 'underline' },
  centered: { textAlign: 'center' },
});
