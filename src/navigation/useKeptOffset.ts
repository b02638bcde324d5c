import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { noteActivity } from '@/native/input/activity';
import { useModule } from './useModule';

const KEY = 'scrolled';

/**
 * Returns members to their place in a long list: `<FlashList {...useKeptOffset()}>`. New items above don't
 * move what they see, unless they are at the top of the list.
 */
export function useKeptOffset<Item>() {
  const { kept } = useModule();
  const list = useRef<FlashListRef<Item>>(null);
  const [isAtTop, setAtTop] = useState(!kept.get(KEY));
  return {
    ref: list,
    maintainVisibleContentPosition: { disabled: isAtTop },
    onLoad: () => {
      const offset = Number(kept.get(KEY) ?? 0);
      if (offset) list.current?.scrollToOffset({ offset, animated: false });
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      noteActivity();
      const { y } = nativeEvent.contentOffset;
      kept.set(KEY, y);
      setAtTop(y <= 0);
    },
  };
}
