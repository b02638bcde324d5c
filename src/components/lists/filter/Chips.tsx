import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip } from './Chip';
import { useFilterWords } from './useFilterWords';

interface ChipsProps<Item> {
  /** The active filters, as `chipsOf` returns them, or any texts. */
  items?: readonly Item[];
  onClose: (item: Item) => void;
  /** Before the chips, such as a `FilterButton`. */
  children?: ReactNode;
}

/** The active filters above a list. Each can be removed. */
export function Chips<Item extends { label: string }>({ items = [], onClose, children }: ChipsProps<Item>) {
  const words = useFilterWords();
  return (
    <View style={styles.row}>
      {children}
      {items.map((item, position) => (
        <Chip
          // biome-ignore lint/suspicious/noArrayIndexKey: two sections may offer the same words
          key={`${position} ${item.label}`}
          title={item.label}
          sign={X}
          isChosen
          label={words.takeOff(item.label)}
          onPress={() => onClose(item)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
});
