import { useContext, useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { ToTop } from '@/navigation/useKeptScroll';

/**
 * Tabs may stand at the foot of the screen, where nobody would see what a press on them shows. `makeRoom` brings them up
 * then, and `toTop` shows all that lies below them. The view must lie in the page itself.
 */
export function useRoomBelow() {
  const scrollTo = useContext(ToTop);
  const { height } = useWindowDimensions();
  const ref = useRef<View>(null);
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
