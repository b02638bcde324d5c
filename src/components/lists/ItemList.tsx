import { Children, isValidElement, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ItemBoundary } from '../cards/ItemBoundary';

interface ItemListProps extends PropsWithChildren {
  /** Puts two items side by side if they fit. */
  inPairs?: boolean;
  /** Puts all items side by side. Only for a few, on a page that knows they fit. */
  inRow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Items of one kind. A screen reader announces their number and moves from one to the next. */
export function ItemList({ children, inPairs = false, inRow = false, style }: ItemListProps) {
  return (
    <View role="list" style={[styles.items, inPairs && styles.pairs, inRow && styles.row, style]}>
      {Children.toArray(children).map(item => (
        <View
          key={isValidElement(item) ? item.key : `${item}`}
          role="listitem"
          style={[inPairs && styles.half, inRow && styles.equal]}
        >
          <ItemBoundary>{item}</ItemBoundary>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  items: { rowGap: 12 },
  pairs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  half: { width: '49.2%' },
  row: { flexDirection: 'row', columnGap: 12 },
  equal: { flex: 1 },
});
