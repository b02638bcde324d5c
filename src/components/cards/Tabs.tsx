import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import { touchSize, wideWindow } from '@/themes/metrics';
import { AppText } from '../text/AppText';
import { useHasLargeText } from '../text/useHasLargeText';

export interface TabItem<Key extends string = string> {
  key: Key;
  title: string;
  /** A small count beside the title. */
  badge?: number;
}

interface TabsProps<Key extends string> {
  items: readonly TabItem<Key>[];
  selected: Key;
  onSelect: (key: Key, position: number) => void;
}

/** Beside the row, on both sides together. */
const MARGINS = 40;
const GAP = 24;
/** What a tab reaches beyond its title on each side, so that a short one is wide enough to press. Large ones are. */
const REACH = 8;

/** A row of tabs; on a phone it scrolls when they don't fit. The page below is the screen's, or a `HorizontalPager`. */
export function Tabs<Key extends string>({ items, selected, onSelect }: TabsProps<Key>) {
  const row = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const hasLargeText = useHasLargeText();
  // Wide windows have the room for a second line, and in large text a tab out of sight would have no hint.
  const wraps = width >= wideWindow || hasLargeText;
  /** In windows of this width the last tab would stand alone on a second line. */
  const [tooNarrow, setTooNarrow] = useState<number>();
  const isPaired = !hasLargeText && tooNarrow === width && items.length === 4;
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
                // What fits without scrolling leaves the first tab whole.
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
  // The titles stand in line with the page all the same.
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
