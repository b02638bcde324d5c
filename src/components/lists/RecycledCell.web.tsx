import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';
import { useRowSize } from './useRowSize';

interface RecycledCellProps extends ViewProps {
  ref?: Ref<ViewInstance | null>;
  index: number;
}

/** The index of each row in its list. */
const places = new WeakMap<Element, number>();
const waiting = new WeakSet<Element>();

const placeOf = (row: Element) => places.get(row) ?? 0;

function arrange(list: Element) {
  waiting.delete(list);
  const rows = [...list.children].sort((one, other) => placeOf(one) - placeOf(other));
  // The focused row isn't moved, because it would lose the focus.
  const still = rows.find(row => row.contains(document.activeElement)) ?? rows[0];
  if (!still) return;
  const place = rows.indexOf(still);
  let next = still;
  for (const row of rows.slice(0, place).reverse()) {
    if (row.nextSibling !== next) next.before(row);
    next = row;
  }
  let last = still;
  for (const row of rows.slice(place + 1)) {
    if (row.previousSibling !== last) last.after(row);
    last = row;
  }
}

/** Browsers read rows, and move the focus, in the order of the elements: this is the order of the list. */
export function RecycledCell({ ref, index, onLayout, ...cell }: RecycledCellProps) {
  const own = useRef<ViewInstance>(null);
  const tellSize = useRowSize(index, onLayout);
  useImperativeHandle<ViewInstance | null, ViewInstance | null>(ref, () => own.current);
  useLayoutEffect(() => {
    const row = own.current as unknown as HTMLElement;
    places.set(row, index);
    // For printing: see `printing`.
    row.dataset.listRow = '';
    const list = row.parentElement;
    if (!list || waiting.has(list)) return;
    waiting.add(list);
    queueMicrotask(() => arrange(list));
  }, [index]);
  return <View ref={own} {...cell} onLayout={tellSize} />;
}
