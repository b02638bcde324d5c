import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../buttons/AppButton';
import { Bubbles } from '../buttons/Bubbles';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';
import { ItemList } from './ItemList';
import { MoreMissing } from './MoreMissing';

interface GrowingListProps<Item> {
  /** The items so far. If the back end sends them in parts, load at least one step more than is shown. */
  items: readonly Item[];
  renderRow: (item: Item, position: number) => ReactElement;
  keyOf: (item: Item, position: number) => string;
  first?: number;
  step?: number;
  /** The total number, if more can be loaded. */
  total?: number;
  /** Called with the new number of rows, so that more can be loaded in advance. */
  onMore?: (shown: number) => void;
  busy?: boolean;
  /** The last rows that were requested didn't arrive. */
  hasFailed?: boolean;
  moreTitle?: string;
  /** The line above "view more"; "" omits it. */
  count?: (shown: number, total: number) => string;
  /** Puts two rows side by side if they fit. */
  inPairs?: boolean;
}

/** Draws a row inside its item, which then can fail without the others. */
const Row = ({ draw }: { draw: () => ReactElement }) => draw();

/** A list that grows by "view more" and scrolls with its page. */
export function GrowingList<Item>(props: GrowingListProps<Item>) {
  const { items, renderRow, keyOf, first = 10, step = 10, onMore, busy, hasFailed, inPairs = false } = props;
  const words = useWords();
  const total = props.total ?? items.length;
  const count = props.count ?? words.shownOf;
  const [limit, setLimit] = useState(first);
  const shown = Math.min(limit, items.length);
  const line = count(shown, total);

  const grow = () => {
    setLimit(shown + step);
    onMore?.(shown + step);
  };
  return (
    <View style={styles.list}>
      <ItemList inPairs={inPairs}>
        {items.slice(0, limit).map((item, position) => (
          <Row key={keyOf(item, position)} draw={() => renderRow(item, position)} />
        ))}
      </ItemList>
      <View style={styles.footer}>
        {shown > 0 && total > first && line ? <AppText variant="note">{line}</AppText> : null}
        {busy ? <Bubbles /> : null}
        {!busy && shown < total ? (
          <AppButton kind="link" title={props.moreTitle ?? words.viewMore} onPress={grow} />
        ) : null}
        {hasFailed ? <MoreMissing /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  footer: { alignItems: 'center', gap: 5 },
});
