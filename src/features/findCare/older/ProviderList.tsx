import { View } from 'react-native';
import { PlaceLine } from '@/care/place/PlaceLine';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { useSearch } from '@/care/search/useSearch';
import type { Wanted } from '@/care/search/wanted';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ResultsList } from '../results/ResultsList';
import { ResultTools } from '../results/ResultTools';
import { useFilters } from '../results/useFilters';
import { useNameCheck } from '../results/useNameCheck';
import { useResults } from '../results/useResults';
import { WhereToCall } from '../results/WhereToCall';
import { KindButtons } from './KindButtons';
import { ProviderDirectory } from './ProviderDirectory';
import { useSpecialtyPicker } from './useSpecialtyPicker';

const EVERYBODY = 'ALL';

/** Starts with all providers nearby. The member filters the list on the same page, and it grows. */
export default function ProviderList({ wanted }: { wanted?: Wanted }) {
  const { allCare } = useTexts('providerSearch');
  const search = { title: allCare, categoryCode: EVERYBODY, ...wanted, isOlder: true };
  const hasBegun = useSearch(search);
  const filters = useFilters();
  const picker = useSpecialtyPicker();
  const results = useResults({ hasBegun, rests: filters.isFiltering || picker.isWaiting });
  const saved = useSavedNotices();
  const checkName = useNameCheck();
  const applyFilters = () => {
    checkName();
    results.setPage(1);
    filters.close();
  };
  const applyKind = () => {
    results.setPage(1);
    picker.apply();
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen bottomAnswers bottom={saved.last ? <SavedNotices {...saved} /> : undefined}>
        {hasBegun ? <WhereToCall results={results} /> : null}
        <View>
          <AppText variant="title">{hasBegun ? results.title : search.title}</AppText>
          <PlaceLine isNeeded />
        </View>
        <KindButtons picker={picker} onApply={applyKind} />
        <ResultTools results={results} onFilter={filters.open} />
        <ResultsList results={results} onSaved={saved.tell} />
        <ProviderDirectory />
      </Screen>
      {filters.isFiltering ? <AdvanceSearchPage onClose={applyFilters} /> : null}
    </>
  );
}
