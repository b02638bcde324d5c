import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/native/device/useReducedMotion';
import { IconButton } from '../buttons/IconButton';
import { useWords } from '../text/useWords';
import { Dots } from './Dots';

interface HorizontalPagerProps<Item> {
  items: readonly Item[];
  renderPage: (item: Item, position: number) => ReactElement;
  keyOf: (item: Item, position: number) => string;
  startsAt?: number;
  onPage?: (position: number) => void;
  /** Part of the width that a page takes; below 1 the next one looks in. */
  pagePart?: number;
  /** Asks for more pages when the last one is near. */
  onMore?: () => void;
  /** False for pages that mark their place themselves. */
  dots?: boolean;
}

/** Pages side by side: swiped on a phone, turned with the arrows by mouse, keyboard and screen reader. */
export function HorizontalPager<Item>(props: HorizontalPagerProps<Item>) {
  const { items, renderPage, keyOf, startsAt = 0, onPage, pagePart = 1, onMore, dots = true } = props;
  const list = useRef<FlatList<Item>>(null);
  const [width, setWidth] = useState(0);
  const [position, setPosition] = useState(startsAt);
  const isStill = useReducedMotion();
  const words = useWords();
  const pageWidth = width * pagePart;

  const arrive = (next: number) => {
    if (next === position || next < 0 || next >= items.length) return;
    setPosition(next);
    onPage?.(next);
  };
  const show = (next: number) =>
    list.current?.scrollToOffset({ offset: next * pageWidth, animated: !isStill });
  const stay = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: position * pageWidth, animated: false }),
  );
  // Whoever turns a tablet would find themselves between two pages.
  useEffect(() => {
    if (pageWidth) stay();
  }, [pageWidth]);

  return (
    <View onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}>
      {width > 0 ? (
        <FlatList
          ref={list}
          horizontal
          tabIndex={0}
          role="group"
          aria-label={words.sideBySide}
          data={items}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => (
            // Browsers scroll only until a button that gets the focus is in sight.
            <View onFocus={() => show(index)} style={{ width: pageWidth }}>
              {renderPage(item, index)}
            </View>
          )}
          getItemLayout={(_, index) => ({ length: pageWidth, offset: pageWidth * index, index })}
          initialScrollIndex={startsAt}
          initialNumToRender={2}
          windowSize={3}
          snapToInterval={pageWidth}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onScroll={({ nativeEvent }) => arrive(Math.round(nativeEvent.contentOffset.x / pageWidth))}
          scrollEventThrottle={50}
          onEndReached={onMore}
        />
      ) : null}
      {dots && items.length > 1 ? (
        <View style={styles.controls}>
          <IconButton
            icon={ChevronLeft}
            label={words.previous}
            disabled={position === 0}
            onPress={() => show(position - 1)}
          />
          <Dots count={items.length} position={position} />
          <IconButton
            icon={ChevronRight}
            label={words.next}
            disabled={position === items.length - 1}
            onPress={() => show(position + 1)}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  /** The arrows are drawn in the middle of what can be pressed. */
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginBottom: -10,
  },
});
