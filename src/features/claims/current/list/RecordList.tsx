/*
 * Runs a list of records from its variant. useListView turns paging, filtering, sorting and
 * searching into a question, useAnswer loads the page for it, and RecordPage shows the result
 * inside ListPage. The filter options are loaded separately, so the records don't wait for them.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { dashboard } from '@/member/dashboard';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptScroll } from '@/navigation/useKeptScroll';
import type { Page } from '@/services/member/page';
import type { Slice } from '@/slices/makeSlice';
import { claimCalls } from '../../calls/claimCalls';
import { ListPage } from '../../list/ListPage';
import { claims } from '../../state';
import { ListFilter } from './ListFilter';
import { ListSearch } from './ListSearch';
import type { ListVariant } from './ListVariant';
import { RecordPage } from './RecordPage';
import { useListView } from './useListView';

/** Without a type parameter, because the variants refer to calls of this slice by name. */
const anyClaims: Slice = claims;

interface RecordListProps<Item extends { id: string }> {
  variant: ListVariant<Item>;
  /** Below the records. */
  children?: ReactNode;
}

/** Claims, appeals or authorizations in pages, which can be filtered, sorted, searched and exported. */
export function RecordList<Item extends { id: string }>({ variant, children }: RecordListProps<Item>) {
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const scroll = useKeptScroll();
  // Takes scroll.toTop, so the view can move the list back to its start. Its searched text is also
  // the key of ListSearch: when it changes, as on clearing, the field is mounted anew and shows
  // the new text instead of what was typed before.
  const view = useListView(variant, scroll.toTop);

  // A hook can't be called conditionally, so a variant that doesn't need the rules passes
  // undefined in place of a question.
  useAnswer(claims, claimCalls.getClaimsInit, variant.needsInit ? {} : undefined, { takesHeld: true });
  // A new question from the view leads to a new answer. One that comes late for an older question
  // must not replace it.
  const { state, answer, retry } = useAnswer(anyClaims, variant.list, view.question);
  const filterQuestion = { partyId, transactionId: null };
  // Asked per member, not per page or search. Its answer can be null at first, which ListFilter
  // accepts.
  const filterData = useAnswer(anyClaims, variant.filterData, filterQuestion, {
    takesHeld: variant.keepsFilterData,
  });
  // States the record type again, which anyClaims leaves open.
  const page: Page<Item> | null = answer;

  // ListPage gets a way to show all only if the view is narrowed, since otherwise there is nothing
  // to clear.
  return (
    <ListPage
      name={variant.name}
      hideMenu
      scroll={scroll}
      tools={
        <>
          {variant.searchField ? (
            <ListSearch key={view.searched} searched={view.searched} onSearch={view.search} />
          ) : null}
          <ListFilter data={filterData.answer} rules={variant} view={view} />
        </>
      }
      state={listState(state, page?.data)}
      onRetry={retry}
      onShowAll={view.isNarrowed ? view.clear : undefined}
      footer={children}
    >
      {page ? <RecordPage page={page} variant={variant} view={view} /> : null}
    </ListPage>
  );
}
