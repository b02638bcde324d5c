import { useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance, ViewInstance } from 'react-native';
import { useModule } from '@/navigation/useModule';

/** In milliseconds, how long the letters may still grow, because the code that renders their markup loads later. */
const GROWS = 2000;
const ABOVE = 15;

/**
 * Opens a conversation at its newest letter, and scrolls to new ones if the member is near the end. Members who return
 * find it as they left it.
 */
export function useNewestLetter(conversation: string, letters: number) {
  const { kept } = useModule();
  const key = `scrolled in ${conversation}`;
  const [left] = useState(() => ({ place: kept.get(key) as number | undefined, letters }));
  const page = useRef<ScrollViewInstance>(null);
  const all = useRef<ViewInstance>(null);
  const newest = useRef<ViewInstance>(null);
  const isNearEnd = useRef(true);
  const followsUntil = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows each new letter
  useLayoutEffect(() => {
    if (isNearEnd.current) followsUntil.current = Date.now() + GROWS;
  }, [letters]);

  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: false });
  return {
    all,
    newest,
    scrolling: {
      ref: page,
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
        kept.set(key, contentOffset.y);
        isNearEnd.current = contentSize.height - contentOffset.y < 1.5 * layoutMeasurement.height;
      },
      onContentSizeChange: () => {
        if (Date.now() > followsUntil.current || !all.current) return;
        if (left.place !== undefined && left.letters === letters) scrollTo(left.place);
        else newest.current?.measureLayout(all.current, (_x, y) => scrollTo(y - ABOVE));
      },
    },
  };
}
