/*
 * Turns the outcome of a provider search, handed in as `results`, into the list page; it requests
 * nothing itself. Three early returns replace the whole page, and their order decides which one
 * wins when several apply. Otherwise PageState chooses what to draw from the state that listState
 * works out, with useNobodyFound giving the text for an empty list.
 */
import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { PlaceMissing } from '@/care/place/PlaceMissing';
import { isPlaceMissing } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { ItemList } from '@/components/lists/ItemList';
import { ListPager } from '@/components/lists/ListPager';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { ListHead } from './ListHead';
import { MoreResults } from './MoreResults';
import { PartAway } from './PartAway';
import { ResultCard } from './ResultCard';
import { ResultNotices } from './ResultNotices';
import { ResultsFailed } from './ResultsFailed';
import { ResultsFooter } from './ResultsFooter';
import { useNobodyFound } from './useNobodyFound';
import { idOf, type Results } from './useResults';

interface ResultsListProps {
  results: Results;
  onSaved: ComponentProps<typeof ResultCard>['onSaved'];
}

/** One page of results as cards, with notices above and the way to the next page below. */
export function ResultsList({ results, onSaved }: ResultsListProps) {
  // The hooks stand above the early returns because React needs the same hooks in the same order
  // on each render.
  const texts = useTexts('providerSearch');
  const nobody = useNobodyFound();
  const isBesideMap = useIsWide();
  const { state, retry, isAway, providers, page, pageCount, setPage, grow } = results;
  const hasNoPlace = useSelector(isPlaceMissing);
  // Reducing the search to a boolean spares a render when other parts of the care team state
  // change. Without a search the result is false.
  const isForPart = useSelector((root: object) => Boolean(myCareTeam.read(root).searchedFor?.service));
  // This goes before the failure check, so a failed search for a service away from home shows
  // PartAway and offers no retry here.
  if (isAway && isForPart) return <PartAway />;
  if (hasNoPlace) return <PlaceMissing />;
  if (state === 'failed') return <ResultsFailed isAway={isAway} onRetry={retry} />;
  return (
    <>
      {state === 'shown' ? <ResultNotices results={results} /> : null}
      <PageState
        state={listState(state, providers)}
        {...nobody}
        shape={
          <>
            <AppText variant="note">{texts.searching}</AppText>
            <PageShape />
          </>
        }
      >
        <ListHead results={results} />
        <ItemList>
          {providers.map(provider => (
            <ResultCard
              key={idOf(provider)}
              results={results}
              provider={provider}
              marksChosen={isBesideMap}
              onSaved={onSaved}
            />
          ))}
        </ItemList>
        {grow ? (
          <MoreResults results={results} />
        ) : (
          <ListPager page={page} pageCount={pageCount} onPage={setPage} />
        )}
        <ResultsFooter />
      </PageState>
    </>
  );
}
