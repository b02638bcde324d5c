import { useFlashListContext } from '@shopify/flash-list';
import type { LayoutChangeEvent, ViewProps } from 'react-native';

/** Tells a list how large a row is, unless the list has become shorter and the row is gone: it would throw then. */
export function useRowSize(index: number, tell: ViewProps['onLayout']) {
  const list = useFlashListContext();
  return (event: LayoutChangeEvent) => {
    if (list?.getRef()?.getLayout(index)) tell?.(event);
  };
}
