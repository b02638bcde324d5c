import { Children, isValidElement, type PropsWithChildren, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/themes/colors';
import { RowRole } from '../buttons/RowRole';
import { ItemBoundary } from './ItemBoundary';

interface CardProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** A white box with a thin border, for things that belong together. */
export function Card({ children, style }: CardProps) {
  return <View style={[styles.card, style]}>{children}</View>;
}

/** A card of rows with lines between them, such as `LinkRow`s. */
export function RowCard({ children }: PropsWithChildren) {
  const rows = Children.toArray(children);
  const isList = useContext(RowRole) === 'link' && rows.length > 1;
  return (
    <View role={isList ? 'list' : undefined} style={[styles.card, styles.rows]}>
      {rows.map((row, position) => (
        <View
          // With its own key, a row that moves down keeps the focus.
          key={isValidElement(row) ? row.key : position}
          role={isList ? 'listitem' : undefined}
          style={position > 0 && styles.line}
        >
          <ItemBoundary>{row}</ItemBoundary>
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
