import { PlaceLine } from '@/care/place/PlaceLine';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { KindFilters } from '@/care/search/filters/KindFilters';
import { useFilterChips } from '@/care/search/filters/useFilterChips';
import { useSearch } from '@/care/search/useSearch';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ResultsList } from '../results/ResultsList';
import { ResultTools } from '../results/ResultTools';
import { useFilters } from '../results/useFilters';
import { useResults } from '../results/useResults';
import { ProviderDirectory } from './ProviderDirectory';

/** Begins with everybody who is near: the member narrows the list where it stands. */
export default function ProviderList() {
  const { allCare } = useTexts('providerSearch');
  const { hasBegun, restart } = useSearch({ title: allCare });
  const filters = useFilters();
  const chips = useFilterChips();
  const results = useResults({ hasBegun, rests: filters.isFiltering });
  const saved = useSavedNotices();
  const applyFilters = () => {
    results.setPage(1);
    filters.close();
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen bottom={Object.keys(saved.names).length ? <SavedNotices {...saved} /> : undefined}>
        <AppText variant="title">{allCare}</AppText>
        <PlaceLine isNeeded />
        <KindFilters />
        <ResultTools results={results} onFilter={filters.open} />
        <ResultsList results={results} onShowAll={chips.length ? restart : undefined} onSaved={saved.tell} />
        <ProviderDirectory />
      </Screen>
      {filters.isFiltering ? <AdvanceSearchPage onClose={applyFilters} /> : null}
    </>
  );
}
