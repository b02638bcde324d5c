import { useContext, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type ViewInstance } from 'react-native';
import { ToTop } from '@/navigation/useKeptScroll';

/**
 * If tabs are near the bottom of the screen, a press on them would show its content out of sight. In this case,
 * `makeRoom` scrolls them up, and `toTop` shows everything below them. The view must be directly in the page.
 */
export function useRoomBelow() {
  const scrollTo = useContext(ToTop);
  const { height } = useWindowDimensions();
  const ref = useRef<ViewInstance>(null);
  const place = useRef(0);
  return {
    props: {
      ref,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        place.current = nativeEvent.layout.y;
      },
    },
    makeRoom: () =>
      ref.current?.measureInWindow((_x, y) => {
        if (y > height / 2) scrollTo(place.current - height / 4);
      }),
    toTop: () => scrollTo(place.current),
  };
}
