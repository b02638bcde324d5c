import { type ReactElement, type ReactNode, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppButton } from '../buttons/AppButton';
import { Bubbles } from '../buttons/Bubbles';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';

interface GrowingListProps<Item> {
  /** What is here so far; at least one step more than is shown, where the back end sends it in parts. */
  items: readonly Item[];
  renderRow: (item: Item, position: number) => ReactElement;
  keyOf: (item: Item, position: number) => string;
  first?: number;
  step?: number;
  /** How many there are in all, when more can be fetched. */
  total?: number;
  /** Told the new number of rows, to fetch them ahead. */
  onMore?: (shown: number) => void;
  busy?: boolean;
  moreTitle?: string;
  /** The line above "view more"; an empty text leaves it out. */
  count?: (shown: number, total: number) => string;
  header?: ReactElement;
  /** Stands after the last row. */
  footer?: ReactNode;
  /** False inside a page that scrolls as a whole. */
  scrolls?: boolean;
  /** Two rows stand side by side, where there is room. */
  inPairs?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A list that keeps what it shows and grows by "view more". */
export function GrowingList<Item>(props: GrowingListProps<Item>) {
  const {
    items,
    renderRow,
    keyOf,
    first = 10,
    step = 10,
    total = items.length,
    onMore,
    busy,
    footer,
  } = props;
  const words = useWords();
  const { header, scrolls = true, inPairs = false, style } = props;
  const { moreTitle = words.viewMore, count = words.shownOf } = props;
  const [limit, setLimit] = useState(first);
  const shown = Math.min(limit, items.length);
  const line = count(shown, total);

  const grow = () => {
    setLimit(shown + step);
    onMore?.(shown + step);
  };
  return (
    <FlatList
      // The number of columns can't change in an open list.
      key={String(inPairs)}
      numColumns={inPairs ? 2 : 1}
      columnWrapperStyle={inPairs && styles.pair}
      data={items.slice(0, limit)}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <View style={inPairs ? styles.half : null}>{renderRow(item, index)}</View>
      )}
      scrollEnabled={scrolls}
      initialNumToRender={scrolls ? undefined : limit}
      style={style}
      contentContainerStyle={styles.rows}
      ListHeaderComponent={header}
      ListFooterComponent={
        <View style={styles.footer}>
          {shown > 0 && total > first && line ? <AppText variant="note">{line}</AppText> : null}
          {busy ? <Bubbles /> : null}
          {!busy && shown < total ? <AppButton kind="link" title={moreTitle} onPress={grow} /> : null}
          {footer}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  pair: { justifyContent: 'space-between' },
  half: { width: '49.2%' },
  footer: { alignItems: 'center', gap: 5 },
});
