/*
 * Splits the rows of a rewards table into pages and puts a pager below it, passing the table's
 * other props through unchanged.
 */
import type { ComponentProps } from 'react';
import { ListPager } from '@/components/lists/ListPager';
import { usePages } from '@/components/lists/usePages';
import { RewardsTable } from '../RewardsTable';
import { useIsOlder } from '../useIsOlder';

/** A table whose rows are split into pages. */
export function PagedTable({ rows, ...table }: ComponentProps<typeof RewardsTable>) {
  const isOlder = useIsOlder();
  // What usePages returns besides the shown rows goes to the pager.
  const { shown, ...pages } = usePages(rows);
  return (
    <>
      <RewardsTable rows={shown} {...table} />
      <ListPager {...pages} compact={isOlder} />
    </>
  );
}
