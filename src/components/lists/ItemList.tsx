import { Children, isValidElement, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ItemListProps extends PropsWithChildren {
  /** Two stand side by side, where there is room. */
  inPairs?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Things of one kind. A screen reader says how many there are, and leads from one to the next. */
export function ItemList({ children, inPairs = false, style }: ItemListProps) {
  return (
    <View role="list" style={[styles.items, inPairs && styles.pairs, style]}>
      {Children.toArray(children).map(item => (
        <View
          key={isValidElement(item) ? item.key : `${item}`}
          role="listitem"
          style={inPairs && styles.half}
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
});
