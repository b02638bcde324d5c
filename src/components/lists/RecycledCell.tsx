/*
 * Passes the props and `ref` of a list row on to a `View`, with a layout handler that `useRowSize`
 * makes from the index and the caller's own.
 */
import type { Ref } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { useRowSize } from './useRowSize';

interface RecycledCellProps extends ViewProps {
  ref?: Ref<ViewInstance | null>;
  index: number;
}

/** Wraps each row of a `FlashList`: `CellRendererComponent={RecycledCell}`. */
export function RecycledCell({ index, onLayout, ...cell }: RecycledCellProps) {
  return <View {...cell} onLayout={useRowSize(index, onLayout)} />;
}
