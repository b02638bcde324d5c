import { type ComponentProps, useContext } from 'react';
import { ToTop } from '@/navigation/useKeptScroll';
import { Pager } from './Pager';

/** For the end of a list that scrolls with its page: the next page opens at its top. */
export function ListPager({ onPage, ...pager }: ComponentProps<typeof Pager>) {
  const toTop = useContext(ToTop);
  const turnTo = (page: number) => {
    onPage(page);
    toTop();
  };
  return <Pager {...pager} onPage={turnTo} />;
}
