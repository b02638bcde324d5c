import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { keyStop } from '@/native/keyStop';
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
  /** Draws each tab as a tile in one of these colours, in turn. White words must be readable on them. */
  tileColors?: readonly string[];
}

/** Beside the row, on both sides together. */
const MARGINS = 40;

/** A row of tabs; on a phone it scrolls when they don't fit. The page below is the screen's, or a `HorizontalPager`. */
export function Tabs<Key extends string>({ items, selected, onSelect, tileColors }: TabsProps<Key>) {
  const row = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const hasLargeText = useHasLargeText();
  // Wide windows have the room for a second line, and in large text a tab out of sight would have no hint.
  const wraps = width >= wideWindow || hasLargeText;
  const stop = Math.max(
    0,
    items.findIndex(({ key }) => key === selected),
  );
  return (
    <View style={!tileColors && styles.frame}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[!tileColors && styles.row, wraps && styles.wrapping]}
        role="tablist"
      >
        {items.map(({ key, title, badge }, position) => {
          const isSelected = key === selected;
          const ground = tileColors?.[position % tileColors.length];
          const ink = isSelected ? colors.tabBarButtonLabelPrimary : colors.labelSecondary;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onSelect(key, position)}
              onLayout={({ nativeEvent }) => {
                const { x, width: own } = nativeEvent.layout;
                // What fits without scrolling leaves the first tab whole.
                const fits = x + own < width - MARGINS;
                if (isSelected) row.current?.scrollTo({ x: fits ? 0 : x - 40, animated: false });
              }}
              style={[
                styles.tab,
                wraps && styles.withinRow,
                ground ? [styles.tile, { backgroundColor: ground }] : isSelected && styles.selected,
              ]}
              {...keyStop(position === stop)}
            >
              <AppText
                variant={isSelected ? 'bodyBold' : 'body'}
                color={ground ? colors.snow : ink}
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
              {ground && isSelected ? <View style={styles.pointer} /> : null}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderBottomWidth: 1, borderBottomColor: colors.borderPrimary },
  row: { columnGap: 24 },
  wrapping: { flexWrap: 'wrap', width: '100%' },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minWidth: touchSize,
    minHeight: touchSize,
    paddingBottom: 2,
  },
  withinRow: { maxWidth: '100%' },
  title: { flexShrink: 1 },
  selected: { paddingBottom: 0, borderBottomWidth: 2, borderBottomColor: colors.hyperlinkPrimary },
  tile: { justifyContent: 'center', minWidth: 100, minHeight: 60, paddingHorizontal: 12, paddingBottom: 0 },
  // Points up from the page that it belongs to.
  pointer: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    borderWidth: 7,
    borderTopWidth: 0,
    borderColor: colors.transparent,
    borderBottomColor: colors.snow,
  },
  badge: { paddingHorizontal: 6, borderRadius: 10, backgroundColor: colors.systemNegativeDark },
});
