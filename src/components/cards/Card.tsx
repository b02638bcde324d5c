import { Children, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/themes/colors';

interface CardProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** A white field with a thin border that holds what belongs together. */
export function Card({ children, style }: CardProps) {
  return <View style={[styles.card, style]}>{children}</View>;
}

/** A card of rows with lines between them, such as `LinkRow`s. */
export function RowCard({ children, style }: CardProps) {
  return (
    <View style={[styles.card, styles.rows, style]}>
      {Children.toArray(children).map((row, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the line belongs to the place, not to the row
        <View key={position} style={position > 0 && styles.line}>
          {row}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 15,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  rows: { paddingVertical: 0 },
  line: { borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
});
