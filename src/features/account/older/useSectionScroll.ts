import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A section already counts as reached when its title is this close to the top. */
const AHEAD = 60;

interface Spacing {
  /** The space above the first section. */
  start: number;
  /** The space between sections. */
  gap: number;
}

/** Returns the visible section of a long page, and a function to scroll to another one. */
export function useSectionScroll<Key extends string>(
  keys: readonly Key[],
  { start, gap }: Spacing,
  scrollTo: (y: number) => void,
) {
  const heights = useRef(new Map<Key, number>());
  const [selected, setSelected] = useState(keys[0]);
  /**
   * The position that the last press scrolled to. The pressed section stays selected there, because near the end of the
   * page several are visible.
   */
  const led = useRef<number | 'soon' | null>(null);

  // Calculated from the heights, because browsers report when a section grows, but not when others push it down.
  const topOf = (key: Key) =>
    keys
      .slice(0, keys.indexOf(key))
      .reduce((top, before) => top + (heights.current.get(before) ?? 0) + gap, start);
  return {
    selected,
    measure: (key: Key, height: number) => void heights.current.set(key, height),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
      if (led.current === 'soon') led.current = contentOffset.y;
      if (led.current === contentOffset.y) return;
      led.current = null;
      // The last sections may be too short to reach the top.
      const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
      const reached = isAtEnd ? keys : keys.filter(key => topOf(key) <= contentOffset.y + AHEAD);
      setSelected((contentOffset.y > 0 && reached.at(-1)) || keys[0]);
    },
    show(key: Key) {
      setSelected(key);
      led.current = 'soon';
      scrollTo(topOf(key));
    },
  };
}
