import { PlaceLine } from '@/care/place/PlaceLine';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { KindFilters } from '@/care/search/filters/KindFilters';
import { useSearch } from '@/care/search/useSearch';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ResultsList } from '../results/ResultsList';
import { useResults } from '../results/useResults';
import { ProviderDirectory } from './ProviderDirectory';

/** Begins with everybody who is near: the member narrows the list where it stands. */
export default function ProviderList() {
  const { allCare } = useTexts('providerSearch');
  const { hasBegun } = useSearch({ title: allCare });
  const results = useResults({ hasBegun, rests: false });
  const saved = useSavedNotices();
  return (
    <>
      <AppHeader title="findCare" />
      <Screen bottom={Object.keys(saved.names).length ? <SavedNotices {...saved} /> : undefined}>
        <AppText variant="title">{allCare}</AppText>
        <PlaceLine isNeeded />
        <KindFilters />
        <ResultsList results={results} onSaved={saved.tell} />
        <ProviderDirectory />
      </Screen>
    </>
  );
}
