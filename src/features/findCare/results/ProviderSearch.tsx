import { StyleSheet, View } from 'react-native';
import { CompareProvider } from '@/care/compare/CompareProvider';
import { SeeEstimate } from '@/care/estimate/SeeEstimate';
import { useCountView } from '@/care/estimate/useCountView';
import { useLeaveOnceChosen } from '@/care/estimate/useSelectProvider';
import { PlaceLine } from '@/care/place/PlaceLine';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { useCompare } from '@/care/provider/useCompare';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { useSearch } from '@/care/search/useSearch';
import type { Wanted } from '@/care/search/wanted';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ResultsList } from './ResultsList';
import { ResultsMap } from './ResultsMap';
import { ResultTools } from './ResultTools';
import { useFilters } from './useFilters';
import { useResults } from './useResults';
import { WhereToCall } from './WhereToCall';

/** The results of a search: providers with their distance, network and the cost of a visit. */
export default function ProviderSearch({ wanted }: { wanted?: Wanted }) {
  const texts = useTexts('providerSearch');
  const search = wanted ?? { title: texts.allCare };
  const hasBegun = useSearch(search);
  useLeaveOnceChosen();
  useCountView('LIST_VIEW', search.service);
  const isWide = useIsWide();
  const filters = useFilters();
  const report = useFindCareEvent();
  const saved = useSavedNotices();
  const { compared } = useCompare();
  const results = useResults({ hasBegun, rests: filters.isFiltering });

  const applyFilters = () => {
    results.setPage(1);
    filters.close();
  };
  return (
    <>
      <AppHeader title="findCare" />
      <View style={styles.sides}>
        <View style={styles.side}>
          <Screen
            wide
            bottomAnswers
            bottom={
              compared.length || saved.last ? (
                <>
                  <SavedNotices {...saved} />
                  <CompareProvider hash={results.hash} isOutOfState={results.isAway} isAlone={!saved.last} />
                </>
              ) : undefined
            }
          >
            {hasBegun ? <WhereToCall results={results} /> : null}
            <View>
              <AppText variant="title">{hasBegun ? results.title : search.title}</AppText>
              <PlaceLine isNeeded onNamed={() => report('FIND_CARE_RESULTS', 'APPLY')} />
            </View>
            {search.service ? <SeeEstimate service={search.service} /> : null}
            <ResultTools results={results} onFilter={filters.open} hasMap={isWide} />
            {results.isProcedure ? (
              <Tabs
                items={[
                  { key: 'P', title: texts.outsideHospitals },
                  { key: 'I', title: texts.inHospitals },
                ]}
                selected={results.claimType}
                onSelect={results.setClaimType}
              />
            ) : null}
            <RightsMissing />
            <ResultsList results={results} onSaved={saved.tell} />
          </Screen>
        </View>
        {isWide ? (
          <View style={styles.side} role="region" aria-label={texts.map}>
            <ResultsMap results={results} />
          </View>
        ) : null}
      </View>
      {filters.isFiltering ? <AdvanceSearchPage onClose={applyFilters} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  sides: { flex: 1, flexDirection: 'row' },
  side: { flex: 1 },
});
