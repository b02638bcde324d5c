import type { ComponentProps } from 'react';
import { ListPager } from '@/components/lists/ListPager';
import { usePages } from '@/components/lists/usePages';
import { useModule } from '@/navigation/useModule';
import { RewardsTable } from '../RewardsTable';

/** A table that may be long. */
export function PagedTable({ rows, ...table }: ComponentProps<typeof RewardsTable>) {
  const { layout } = useModule();
  const { shown, ...pages } = usePages(rows);
  return (
    <>
      <RewardsTable rows={shown} {...table} />
      <ListPager {...pages} compact={layout === 'newrewards'} />
    </>
  );
}
