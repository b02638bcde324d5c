import { type PropsWithChildren, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useSelector } from 'react-redux';
import { CompareProvider } from '@/care/compare/CompareProvider';
import { useCountView } from '@/care/estimate/useCountView';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useCompare } from '@/care/provider/useCompare';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { myCareTeam } from '@/care/state';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { usePageFocus } from '@/components/page/usePageFocus';
import { AppText } from '@/components/text/AppText';
import { useHasRoom } from '@/components/text/useHasRoom';
import { useTexts } from '@/member/texts';
import { sendScreenView } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { MapSearch } from './MapSearch';
import { ResultsFailed } from './ResultsFailed';
import { ResultsMap } from './ResultsMap';
import { useFilters } from './useFilters';
import { useNobodyFound } from './useNobodyFound';
import { useResults } from './useResults';
import { WhereToCall } from './WhereToCall';

/** A page without margins, which takes the focus like all other pages. */
function WholePage({ children }: PropsWithChildren) {
  const frame = useRef<ViewInstance>(null);
  usePageFocus(frame);
  return (
    <View style={styles.map}>
      <View ref={frame} style={styles.map} role="main">
        {children}
      </View>
    </View>
  );
}

/** The results on a map, for phones. Tablets show the map next to the list. */
export default function ProviderMap() {
  const { filterSort } = useTexts('providerSearch');
  const nobody = useNobodyFound();
  useEffect(() => sendScreenView('providerMap'), []);
  useCountView(
    'MAP_VIEW',
    useSelector((root: object) => myCareTeam.read(root).searchedFor?.service),
  );
  const filters = useFilters();
  // With large text, these are only shown with the list, because the map needs the space.
  const hasRoom = useHasRoom();
  const { compared } = useCompare();
  const results = useResults({ rests: filters.isFiltering });
  const { state, retry, isAway, providers, title, grow, setPage } = results;
  const search = grow ? <MapSearch onSearch={() => setPage(1)} /> : null;
  const applyFilters = () => {
    results.setPage(1);
    filters.close();
  };
  const openFilters = <FilterButton title={filterSort} onPress={filters.open} />;
  return (
    <>
      <AppHeader title="findCare" />
      {state === 'shown' && providers.length ? (
        <WholePage>
          <View style={styles.title}>
            <WhereToCall results={results} isPinned />
            <AppText variant={hasRoom ? 'title' : 'header'}>{title}</AppText>
            {hasRoom ? <PlaceLine /> : null}
            {search}
          </View>
          <ResultsMap results={results} startsChosen>
            {hasRoom ? openFilters : null}
          </ResultsMap>
          {hasRoom && compared.length ? (
            <View style={styles.bottom}>
              <CompareProvider hash={results.hash} isOutOfState={results.isAway} isAlone />
            </View>
          ) : null}
        </WholePage>
      ) : (
        <Screen>
          <WhereToCall results={results} />
          {search}
          {openFilters}
          {state === 'failed' ? (
            <ResultsFailed isAway={isAway} onRetry={retry} />
          ) : (
            <PageState state={state === 'shown' ? 'empty' : state} {...nobody} />
          )}
        </Screen>
      )}
      {filters.isFiltering ? <AdvanceSearchPage onClose={applyFilters} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, backgroundColor: colors.backgroundPrimary },
  title: { gap: 4, paddingHorizontal: 20, paddingTop: 10 },
  /** The same margins as below a list. */
  bottom: { paddingHorizontal: 20, paddingVertical: 15 },
});
