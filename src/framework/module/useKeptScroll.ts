import { useContext, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { ModuleContext } from './useModule';

const PLACE = 'scroll';

/** For a feature's page that scrolls: when the member comes back to it, it is where they left it. */
export function useKeptScroll() {
  const kept = useContext(ModuleContext)?.kept;
  const page = useRef<ScrollView>(null);
  const isThere = useRef(false);
  return {
    ref: page,
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      kept?.set(PLACE, nativeEvent.contentOffset.y);
    },
    onContentSizeChange: () => {
      const place = kept?.get(PLACE);
      if (!isThere.current && typeof place === 'number')
        page.current?.scrollTo({ y: place, animated: false });
      isThere.current = true;
    },
  };
}
