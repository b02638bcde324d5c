import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextVariant } from '@/themes/text';
import { AppText } from './AppText';

interface LabelProps {
  title: string;
  /** Text, or something else, such as a link. */
  value: ReactNode;
  /** Puts the value at the end of the title's line, as for amounts. */
  inLine?: boolean;
  variant?: TextVariant;
  style?: StyleProp<ViewStyle>;
}

/** A value below or next to its name. A screen reader reads them together. */
export function Label({ title, value, inLine = false, variant = 'body', style }: LabelProps) {
  const isText = typeof value === 'string' || typeof value === 'number';
  return (
    <View accessible={isText} style={[inLine && styles.inLine, style]}>
      <AppText variant={inLine ? 'body' : 'note'}>{title}</AppText>
      <View style={[styles.value, inLine && styles.atEnd]}>
        {isText ? (
          <AppText variant={variant} style={[styles.text, inLine && styles.textAtEnd]}>
            {value}
          </AppText>
        ) : (
          value
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  inLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: 15,
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  atEnd: { marginLeft: 'auto' },
  /** Long words, such as addresses, are broken instead of extending beyond the page. */
  text: { flexShrink: 1, minWidth: 0 },
  textAtEnd: { textAlign: 'right' },
});
