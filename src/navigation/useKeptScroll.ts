import { createContext, useContext, useRef } from 'react';
import type {
  HostInstance,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
  ViewInstance,
} from 'react-native';
import { noteActivity } from '@/native/input/activity';
import { ModuleContext } from './useModule';

/** In points, around what was scrolled into view. */
const MARGIN = 10;

/**
 * Returns members to their place on a feature's page: `<ScrollView {...scroll.props}>`. If several steps share one
 * screen, name the `step`, so that each has its own place.
 */
export function useKeptScroll(step = '') {
  const name = `scroll ${step}`;
  const kept = useContext(ModuleContext)?.kept;
  const page = useRef<ScrollViewInstance>(null);
  const awaited = useRef(Number(kept?.get(name) ?? 0));
  const place = useRef(0);
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: false });

  return {
    toTop: (y = 0) => scrollTo(y),
    showAll: (part: HostInstance) =>
      page.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) =>
        part.measureInWindow((_partX, partTop, _partWidth, partHeight) => {
          const above = partTop - MARGIN - top;
          const below = partTop + partHeight + MARGIN - top - height;
          const missing = Math.min(above, Math.max(below, 0));
          if (missing) scrollTo(place.current + missing);
        }),
      ),
    props: {
      ref: page,
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        noteActivity();
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        place.current = contentOffset.y;
        const reached = Math.ceil(contentOffset.y);
        const isAtEnd = reached >= Math.floor(contentSize.height - layoutMeasurement.height);
        if (reached < awaited.current && isAtEnd) return;
        // Either it has arrived, or the member has scrolled elsewhere.
        awaited.current = 0;
        kept?.set(name, contentOffset.y);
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

/** Scrolls the surrounding page no further than needed to show all of a part. Null in windows above a page. */
export const ShowAll = createContext<((part: ViewInstance) => void) | null>(null);
