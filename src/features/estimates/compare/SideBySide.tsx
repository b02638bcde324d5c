import {
  Children,
  type ComponentProps,
  createContext,
  type PropsWithChildren,
  type ReactNode,
  useContext,
} from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useIsWide } from '@/components/page/useIsWide';
import { MARGIN } from './sideways';
import { usePinning } from './usePinning';

const GAP = 10;
const SHARE_OF_WINDOW = 0.87;

interface Layout {
  /** For content that belongs to one estimate. */
  cell: ViewStyle;
  /** For content that belongs to all estimates. */
  heading: ComponentProps<typeof Animated.View>['style'];
}

const inColumns: Layout = { cell: { flex: 1, minWidth: 0 }, heading: undefined };
const LayoutContext = createContext(inColumns);

/**
 * Rows with one card per estimate. On tablets, the cards are in columns. On phones, all rows scroll sideways together.
 */
export function SideBySide({ children }: PropsWithChildren) {
  const isWide = useIsWide();
  const { width } = useWindowDimensions();
  const { onScroll, pinned } = usePinning();
  if (isWide) return <View style={styles.rows}>{children}</View>;
  const cell = { width: width * SHARE_OF_WINDOW };
  const heading = [{ width: width - 2 * MARGIN }, pinned];
  return (
    <LayoutContext value={{ cell, heading }}>
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        snapToInterval={cell.width + GAP}
        decelerationRate="fast"
        style={styles.strip}
        contentContainerStyle={styles.margins}
      >
        <View style={styles.rows}>{children}</View>
      </Animated.ScrollView>
    </LayoutContext>
  );
}

interface RowProps extends PropsWithChildren {
  /** Stays in place while the cards scroll. */
  heading?: ReactNode;
}

export function Row({ heading, children }: RowProps) {
  const layout = useContext(LayoutContext);
  return (
    <View style={styles.whole}>
      {heading ? <Animated.View style={layout.heading}>{heading}</Animated.View> : null}
      <View style={styles.row}>
        {Children.toArray(children).map((card, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is identified by its position
          <View key={place} style={layout.cell}>
            {card}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN },
  margins: { paddingHorizontal: MARGIN },
  rows: { gap: 15 },
  whole: { gap: 5 },
  row: { flexDirection: 'row', gap: GAP },
});
