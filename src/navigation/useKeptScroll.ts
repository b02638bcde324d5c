import { createContext, useContext, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { ModuleContext } from './useModule';

const PLACE = 'scroll';

/** Brings members back to where they were on a page of a feature: `<ScrollView {...scroll.props}>`. */
export function useKeptScroll() {
  const kept = useContext(ModuleContext)?.kept;
  const page = useRef<ScrollView>(null);
  const awaited = useRef(Number(kept?.get(PLACE) ?? 0));
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: false });

  return {
    toTop: (y = 0) => scrollTo(y),
    props: {
      ref: page,
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        const reached = Math.ceil(contentOffset.y);
        const isAtEnd = reached >= Math.floor(contentSize.height - layoutMeasurement.height);
        if (reached < awaited.current && isAtEnd) return;
        // There, or on a way of the member's own.
        awaited.current = 0;
        kept?.set(PLACE, contentOffset.y);
      },
      // The page may be too short until its contents are there.
      onContentSizeChange: () => {
        if (awaited.current) scrollTo(awaited.current);
      },
    },
  };
}

/** Scrolls the page around to its top, as a list does when it turns to another page, or to a place further down. */
export const ToTop = createContext((_y?: number) => {});
