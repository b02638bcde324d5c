import { type ComponentProps, useContext } from 'react';
import { ToTop } from '@/navigation/useKeptScroll';
import { Pager } from './Pager';

/** Ends a list that scrolls with its page: the next page of it begins at the top. */
export function ListPager({ onPage, ...pager }: ComponentProps<typeof Pager>) {
  const toTop = useContext(ToTop);
  const turnTo = (page: number) => {
    onPage(page);
    toTop();
  };
  return <Pager {...pager} onPage={turnTo} />;
}
