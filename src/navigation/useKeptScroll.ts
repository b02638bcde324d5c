import { createContext, useContext, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { ModuleContext } from './useModule';

const PLACE = 'scroll';

/** Returns members to their place on a feature's page: `<ScrollView {...scroll.props}>`. */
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
        // Either it has arrived, or the member has scrolled elsewhere.
        awaited.current = 0;
        kept?.set(PLACE, contentOffset.y);
      },
      // Until its content has loaded, the page may be too short.
      onContentSizeChange: () => {
        if (awaited.current) scrollTo(awaited.current);
      },
    },
  };
}

/** Scrolls the surrounding page to its top, as when a list changes its page, or down to `y`. */
export const ToTop = createContext((_y?: number) => {});
