import { Children, isValidElement, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ItemListProps extends PropsWithChildren {
  /** Two stand side by side, where there is room. */
  inPairs?: boolean;
  /** All of them stand side by side: for few, on a page that knows its room. */
  inRow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Things of one kind. A screen reader says how many there are, and leads from one to the next. */
export function ItemList({ children, inPairs = false, inRow = false, style }: ItemListProps) {
  return (
    <View role="list" style={[styles.items, inPairs && styles.pairs, inRow && styles.row, style]}>
      {Children.toArray(children).map(item => (
        <View
          key={isValidElement(item) ? item.key : `${item}`}
          role="listitem"
          style={[inPairs && styles.half, inRow && styles.equal]}
        >
          {item}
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
