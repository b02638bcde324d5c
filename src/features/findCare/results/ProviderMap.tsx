import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlaceLine } from '@/care/place/PlaceLine';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendScreenView } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { ResultsMap } from './ResultsMap';
import { useResults } from './useResults';

/** The results on a map of the town, for phones: tablets show it beside the list. */
export default function ProviderMap() {
  const texts = useTexts('providerSearch');
  useEffect(() => sendScreenView('providerMap'), []);
  const [isFiltering, setFiltering] = useState(false);
  const results = useResults({ rests: isFiltering });
  const { state, retry, providers, title } = results;
  const openFilters = <FilterButton title={texts.filterSort} onPress={() => setFiltering(true)} />;
  return (
    <>
      <AppHeader title="findCare" />
      {state === 'shown' && providers.length ? (
        <View style={styles.map} role="main">
          <View style={styles.title}>
            <AppText variant="bodyBold" style={styles.subject}>
              {title}
            </AppText>
            <PlaceLine />
          </View>
          <ResultsMap results={results} startsChosen>
            {openFilters}
          </ResultsMap>
        </View>
      ) : (
        <Screen>
          {openFilters}
          <PageState
            state={state === 'shown' ? 'empty' : state}
            title={texts.noneFound}
            message={texts.noneFoundText}
            onRetry={retry}
          />
        </Screen>
      )}
      {isFiltering ? <AdvanceSearchPage onClose={() => setFiltering(false)} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, backgroundColor: colors.backgroundPrimary },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 15,
    paddingHorizontal: 20,
  },
  subject: { flexShrink: 1 },
});
