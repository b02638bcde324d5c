/*
 * Draws one page of records that gets longer, for whichever kind of record the variant describes.
 * The state lives in useGrowingList: the tools change the view, the view becomes a question, and
 * the answer comes back as the page drawn here. A press for more goes through grow, which counts
 * the events before it lengthens the view. Until there is a page, only the surrounding ListPage
 * shows the state.
 */
import type { ReactNode } from 'react';
import { GrowingList } from '@/components/lists/GrowingList';
import { useIsWide } from '@/components/page/useIsWide';
import { useKeptScroll } from '@/navigation/useKeptScroll';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { CountLine } from '../../list/CountLine';
import { ListPage } from '../../list/ListPage';
import { RecordCard } from '../../list/RecordCard';
import type { layouts } from '../../screens';
import { GrowingTools } from './GrowingTools';
import type { GrowingVariant } from './GrowingVariant';
import { isNarrowed } from './growingView';
import { useGrowingList } from './useGrowingList';

interface GrowingRecordListProps<Item extends { id: string }> {
  variant: GrowingVariant<Item>;
  /** Below the records. */
  children?: ReactNode;
}

/** Claims, appeals or authorizations in the older generations: ten records, and ten more on each press. */
export function GrowingRecordList<Item extends { id: string }>(props: GrowingRecordListProps<Item>) {
  const { variant, children } = props;
  const module = useModule<typeof layouts.frog>();
  const isWide = useIsWide();
  const scroll = useKeptScroll();
  const list = useGrowingList(variant, scroll.toTop);
  const { view, page, asked } = list;
  // The total that came with the page wins, even when it is 0; without one, the loaded records are
  // counted. With 20 of 111 records loaded it is 111, which the export also uses as the end of its
  // range.
  const total = page?.totalNoOfRecords ?? page?.data.length ?? 0;
  const grow = (shown: number) => {
    // The remaining events are looked up by sort order, so an unsorted list sends no second event.
    const { more, ...events } = variant.events;
    if (more) sendEvent(...more);
    const order = view.sortType && view.sortOrder && events[view.sortOrder];
    if (order) sendEvent(...order);
    list.grow(shown);
  };
  // The key remounts the tools when the applied search changes, so their typed text starts from it
  // again.
  return (
    <ListPage
      name={variant.name}
      scroll={scroll}
      tools={<GrowingTools key={view.search} variant={variant} list={list} />}
      state={list.state}
      onRetry={list.retry}
      onShowAll={isNarrowed(view) ? list.showAll : undefined}
      footer={children}
    >
      {page ? (
        <>
          <CountLine
            variant={variant}
            from={1}
            to={Math.min(view.shown, page.data.length)}
            total={total}
            exported={{ ...list.question, range: [0, total] }}
          />
          <GrowingList
            items={page.data}
            total={total}
            first={view.shown}
            keyOf={({ id }) => id}
            renderRow={item => (
              <RecordCard summary={variant.summaryOf(item)} onPress={() => variant.open(item, module)} />
            )}
            onMore={grow}
            busy={asked === 'loading'}
            inPairs={isWide}
            hasFailed={asked === 'failed'}
          />
        </>
      ) : null}
    </ListPage>
  );
}
