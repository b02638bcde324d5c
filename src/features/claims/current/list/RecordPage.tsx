/*
 * Shows one page of a list of records and lets the member turn to another. The question held in
 * the view supplies the position of the page, while the fetched page supplies the records and
 * their total. Turning a page goes back through the view, which builds the next question and keeps
 * the filter or search.
 */
import { ItemList } from '@/components/lists/ItemList';
import { Pager } from '@/components/lists/Pager';
import { useIsWide } from '@/components/page/useIsWide';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { Page } from '@/services/member/page';
import { CountLine } from '../../list/CountLine';
import { RecordCard } from '../../list/RecordCard';
import type { layouts } from '../../screens';
import type { ListVariant } from './ListVariant';
import { pageCountOf, pageOf } from './question';
import type { useListView } from './useListView';

interface RecordPageProps<Item extends { id: string }> {
  page: Page<Item>;
  variant: ListVariant<Item>;
  view: ReturnType<typeof useListView>;
}

/** One page of records, with their total number and the links to other pages. */
export function RecordPage<Item extends { id: string }>({ page, variant, view }: RecordPageProps<Item>) {
  const module = useModule<typeof layouts.frognew>();
  const isWide = useIsWide();
  // The range counts from zero and the line of counts from one: page 3 has the range 20 to 29, so
  // with 4 records it reads 21 to 24.
  const [first] = view.question.range;
  // Without a total from the back end, the records on this page are the total.
  const total = page.totalNoOfRecords ?? page.data.length;
  const turnTo = (number: number) => {
    if (variant.pageEvent) sendEvent(...variant.pageEvent);
    view.turnTo(number);
  };
  return (
    <>
      <CountLine
        variant={variant}
        from={first + 1}
        to={first + page.data.length}
        total={total}
        exported={view.exported(total)}
      />
      <ItemList inPairs={isWide}>
        {page.data.map(item => (
          <RecordCard
            key={item.id}
            summary={variant.summaryOf(item)}
            onPress={() => variant.open(item.id, module)}
          />
        ))}
      </ItemList>
      <Pager page={pageOf(view.question)} pageCount={pageCountOf(total)} onPage={turnTo} />
    </>
  );
}
