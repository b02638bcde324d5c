/*
 * Keeps a list's scroll offset in the module's kept values and scrolls there again when the list
 * is back.
 */
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useModule } from '@/framework/module/useModule';

const KEY = 'scrolled';

/** Brings members back to where they were in a list: `<ScrollView {...place.props}>`. */
export function useKeptPlace() {
  const { kept } = useModule();
  const list = useRef<ScrollView>(null);
  const awaited = useRef(Number(kept.get(KEY) ?? 0));

  return {
    toTop: () => list.current?.scrollTo({ y: 0, animated: false }),
    props: {
      ref: list,
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        kept.set(KEY, nativeEvent.contentOffset.y),
      onContentSizeChange: (_width: number, height: number) => {
        // Content can arrive in steps. With 900 awaited, a height of 600 is too small to scroll
        // that far; 1400 is enough, and setting 0 then stops later growth from moving the list.
        if (height <= awaited.current) return;
        if (awaited.current) list.current?.scrollTo({ y: awaited.current, animated: false });
        awaited.current = 0;
      },
    },
  };
}
