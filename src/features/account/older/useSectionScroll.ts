import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** A section counts as reached a little before its title is at the top. */
const AHEAD = 60;

/** Tells which section of a long page is on show, and leads to another one. */
export function useSectionScroll<Key extends string>(first: Key) {
  const list = useRef<ScrollView>(null);
  const tops = useRef(new Map<Key, number>());
  const [selected, setSelected] = useState(first);
  return {
    list,
    selected,
    place: (key: Key, top: number) => void tops.current.set(key, top),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
      const places = [...tops.current].sort(([, one], [, other]) => one - other);
      // The last sections may be too short to reach the top.
      const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
      const reached = isAtEnd ? places : places.filter(([, top]) => top <= contentOffset.y + AHEAD);
      const key = reached.at(-1)?.[0];
      if (key && contentOffset.y > 0) setSelected(key);
      else setSelected(first);
    },
    show(key: Key) {
      setSelected(key);
      list.current?.scrollTo({ y: tops.current.get(key) ?? 0, animated: false });
    },
  };
}
