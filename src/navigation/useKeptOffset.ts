import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useModule } from './useModule';

const KEY = 'scrolled';

/** Brings members back to where they were in a long list: `<FlashList {...useKeptOffset()}>`. */
export function useKeptOffset<Item>() {
  const { kept } = useModule();
  const list = useRef<FlashListRef<Item>>(null);
  return {
    ref: list,
    onLoad: () => {
      const offset = Number(kept.get(KEY) ?? 0);
      if (offset) list.current?.scrollToOffset({ offset, animated: false });
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      kept.set(KEY, nativeEvent.contentOffset.y),
  };
}
