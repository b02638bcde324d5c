import { useRef, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import { touchSize, wideWindow } from '@/themes/metrics';
import { AppText } from '../text/AppText';
import { useHasLargeText } from '../text/useHasLargeText';

export interface TabItem<Key extends string = string> {
  key: Key;
  title: string;
  /** A small count next to the title. */
  badge?: number;
}

interface TabsProps<Key extends string> {
  items: readonly TabItem<Key>[];
  selected: Key;
  onSelect: (key: Key, position: number) => void;
}

/** The margins of the row on both sides together. */
const MARGINS = 40;
const GAP = 24;
/** How far a tab extends beyond its title on each side, so that short ones are easy to press. */
const REACH = 8;
/** Less of a title than this, at the edge of the screen, is easily missed. */
const PEEK = 8;
/** So many tabs fit into two lines. */
const FEW = 4;

/** A row of tabs, which scrolls on phones. Below it goes the screen's own page, or a `HorizontalPager`. */
export function Tabs<Key extends string>({ items, selected, onSelect }: TabsProps<Key>) {
  const row = useRef<ScrollViewInstance>(null);
  const { width } = useWindowDimensions();
  const hasLargeText = useHasLargeText();
  /** The window width at which the row ends between two tabs. */
  const [endsBetween, setEndsBetween] = useState<number>();
  // Wide windows have room for a second line. In the other cases, nothing would hint at hidden tabs.
  const wraps = width >= wideWindow || hasLargeText || endsBetween === width;
  /** The window width at which the last tab would be alone on a second line. */
  const [tooNarrow, setTooNarrow] = useState<number>();
  const isPaired = !hasLargeText && [tooNarrow, endsBetween].includes(width) && items.length === FEW;
  const stop = Math.max(
    0,
    items.findIndex(({ key }) => key === selected),
  );
  return (
    <View style={styles.frame}>
      <ScrollView
        ref={row}
        horizontal
        style={!hasLargeText && styles.reachingRow}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.row, !hasLargeText && styles.nearer, wraps && styles.wrapping]}
        role="tablist"
      >
        {items.map(({ key, title, badge }, position) => {
          const isSelected = key === selected;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(key, position)}
              onLayout={({ nativeEvent }) => {
                const { x, y, width: own } = nativeEvent.layout;
                if (y > 0) setTooNarrow(width);
                const [titleEnd, rowEnd] = [x + own - REACH, width - MARGINS + 2 * REACH];
                const isNextHidden = titleEnd < rowEnd + PEEK && titleEnd + GAP > rowEnd - PEEK;
                const mayWrap = !wraps && items.length <= FEW && position < items.length - 1;
                if (mayWrap && isNextHidden) setEndsBetween(width);
                // If the tab fits without scrolling, the first one stays fully visible.
                const fits = x + own < width - MARGINS;
                if (isSelected) row.current?.scrollTo({ x: fits ? 0 : x - 40, animated: false });
              }}
              style={[
                styles.tab,
                !hasLargeText && styles.reaching,
                wraps && styles.withinRow,
                isPaired && styles.paired,
              ]}
              {...keyStop(position === stop)}
            >
              <View style={[styles.words, isSelected && styles.selected]}>
                <AppText
                  variant={isSelected ? 'bodyBold' : 'body'}
                  color={isSelected ? colors.tabBarButtonLabelPrimary : colors.labelSecondary}
                  style={styles.title}
                >
                  {title}
                </AppText>
                {badge ? (
                  <View style={styles.badge}>
                    <AppText variant="smallBold" color={colors.labelTertiary}>
                      {badge}
                    </AppText>
                  </View>
                ) : null}
              </View>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderBottomWidth: 1, borderBottomColor: colors.borderPrimary },
  // Keeps the titles aligned with the page.
  reachingRow: { marginHorizontal: -REACH },
  reaching: { paddingHorizontal: REACH },
  row: { columnGap: GAP },
  nearer: { columnGap: GAP - 2 * REACH },
  wrapping: { flexWrap: 'wrap', width: '100%' },
  tab: { alignItems: 'flex-start', minWidth: touchSize },
  words: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: touchSize,
    paddingBottom: 2,
  },
  withinRow: { maxWidth: '100%' },
  paired: { flexGrow: 1, flexBasis: '45%' },
  title: { flexShrink: 1 },
  selected: { paddingBottom: 0, borderBottomWidth: 2, borderBottomColor: colors.hyperlinkPrimary },
  badge: { paddingHorizontal: 6, borderRadius: 10, backgroundColor: colors.systemNegativeDark },
});
