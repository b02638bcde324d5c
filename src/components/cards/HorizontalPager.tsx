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
  /** False for pages that show themselves where the member is. */
  dots?: boolean;
}

/** Pages side by side: swiped on a phone, or turned with arrows by mouse, keyboard and screen reader. */
export function HorizontalPager<Item>(props: HorizontalPagerProps<Item>) {
  const { items, renderPage, keyOf, startsAt = 0, dots = true } = props;
  const list = useRef<FlatList<Item>>(null);
  const [width, setWidth] = useState(0);
  const [position, setPosition] = useState(startsAt);
  const isStill = useReducedMotion();
  const words = useWords();

  const arrive = (next: number) => {
    if (next >= 0 && next < items.length) setPosition(next);
  };
  const show = (next: number) => list.current?.scrollToOffset({ offset: next * width, animated: !isStill });
  const stay = useEffectEvent(() =>
    list.current?.scrollToOffset({ offset: position * width, animated: false }),
  );
  // After turning a tablet, the member would otherwise be between two pages.
  useEffect(() => {
    if (width) stay();
  }, [width]);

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
            // Browsers only scroll until the focused button is visible.
            <View onFocus={() => show(index)} style={{ width }}>
              {renderPage(item, index)}
            </View>
          )}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          initialScrollIndex={startsAt}
          initialNumToRender={2}
          windowSize={3}
          snapToInterval={width}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          onScroll={({ nativeEvent }) => arrive(Math.round(nativeEvent.contentOffset.x / width))}
          scrollEventThrottle={50}
        />
      ) : null}
      {dots && items.length > 1 ? (
        <View style={[styles.controls, !width && styles.hidden]}>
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
  /** The arrow icons are in the middle of their touch areas. */
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginBottom: -10,
  },
  /** Before the pages are there, the arrows would be in their place. */
  hidden: { opacity: 0 },
});
