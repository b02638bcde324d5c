/*
 * Draws the whole list screen for the kind of record that the variant describes. useListView turns
 * search, filter and paging into a question, useAnswer puts it to the variant's list call, and
 * RecordPage draws the page that comes back. A second request brings the data for ListFilter.
 * Where the variant needs the claims init, both questions are held back until that request has
 * stopped loading.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/AppHeader';
import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import type { Page } from '@/services/member/page';
import { dashboard } from '@/session/dashboard';
import { useTexts } from '@/session/texts';
import { useKeptPlace } from '../../list/useKeptPlace';
import { claimCalls } from '../../slice/claimCalls';
import { claims } from '../../state';
import { useAnswer } from '../../useAnswer';
import { ListFilter } from './ListFilter';
import { ListSearch } from './ListSearch';
import type { ListVariant } from './ListVariant';
import { RecordPage } from './RecordPage';
import { useListView } from './useListView';

interface RecordListProps<Item extends { id: string }> {
  variant: ListVariant<Item>;
  /** Under the records. */
  children?: ReactNode;
}

/** Claims, appeals or authorizations, a page at a time: to filter, sort, search and export. */
export function RecordList<Item extends { id: string }>({ variant, children }: RecordListProps<Item>) {
  const texts = useTexts(variant.name);
  const shared = useTexts('claims');
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const place = useKeptPlace();
  // The view gets toTop so that it can send the list back to its start, while the scroll position
  // itself stays with useKeptPlace.
  const view = useListView(variant, place.toTop);

  // Hooks have to run in every render, so a variant without an init passes undefined here instead
  // of leaving out the call.
  const init = useAnswer(claims, claimCalls.getClaimsInit, variant.needsInit ? {} : undefined);
  // Any state but 'loading' counts as ready, so the list still asks its question after an init
  // that failed.
  const isReady = !variant.needsInit || init.state !== 'loading';
  const { state, answer, retry } = useAnswer(claims, variant.list, isReady ? view.question : undefined);
  const filterQuestion = isReady ? { partyId, transactionId: null } : undefined;
  const filterData = useAnswer(claims, variant.filterData, filterQuestion, {
    takesHeld: variant.keepsFilterData,
  });
  // As long as this is null, the page doesn't count as empty and PageState gets the request's own
  // state. An answer whose data is missing or has no records does count as empty, and this takes
  // precedence over the state.
  const page: Page<Item> | null = answer;
  const isEmpty = page !== null && !page.data?.length;

  return (
    <>
      <AppHeader title={variant.name} hideMenu />
      <Screen scrolls={false} wide>
        <ScrollView {...place.props} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          {variant.searchField ? (
            <ListSearch key={view.searched} searched={view.searched} onSearch={view.search} />
          ) : null}
          <ListFilter data={filterData.answer} rules={variant} view={view} />
          <PageState
            state={isEmpty ? 'empty' : state}
            onRetry={retry}
            {...(view.isNarrowed
              ? {
                  title: texts.noneFound,
                  message: shared.noneFoundMessage,
                  action: { title: shared.showAll, onPress: view.clear },
                }
              : { title: texts.empty, message: texts.emptyMessage })}
          >
            {page ? <RecordPage page={page} variant={variant} view={view} /> : null}
          </PageState>
          {children}
        </ScrollView>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingVertical: 20, gap: 10 } });
