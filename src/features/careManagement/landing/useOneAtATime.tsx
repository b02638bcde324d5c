import { useState } from 'react';
import { Pager } from '@/components/lists/Pager';

/** Cycles through several items, of which one is visible. */
export function useOneAtATime<Item>(
  items: readonly Item[],
  title: string,
  onTurn: (from: number, to: number) => void,
) {
  const [place, setPlace] = useState(0);
  const turnTo = (page: number) => {
    onTurn(place, page - 1);
    setPlace(page - 1);
  };
  const pager = (
    <Pager compact turnsAround of={title} page={place + 1} pageCount={items.length} onPage={turnTo} />
  );
  return { item: items[place], place, pager };
}
