import { useFlashListContext } from '@shopify/flash-list';
import type { LayoutChangeEvent, ViewProps } from 'react-native';

/** Reports a row's size to its list, unless the list is shorter now and the row is gone: that would throw. */
export function useRowSize(index: number, tell: ViewProps['onLayout']) {
  const list = useFlashListContext();
  return (event: LayoutChangeEvent) => {
    if (list?.getRef()?.getLayout(index)) tell?.(event);
  };
}
