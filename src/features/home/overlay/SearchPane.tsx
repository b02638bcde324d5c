/*
 * Offers a card that starts a new search for care, clearing the stored search filters on the way.
 */
import Search from 'lucide-react-native/icons/search';
import { useDispatch } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { clearAdvanceSearchFilters } from '@/member/changeLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { useOverlayWords } from './useOverlayWords';

/** Opens a search without any filters from an earlier one. */
export function SearchPane() {
  const dispatch = useDispatch();
  const words = useOverlayWords();
  const search = () => {
    // Comes before the navigation, so that the search page doesn't open with the filters of an
    // earlier search.
    dispatch(clearAdvanceSearchFilters());
    NavigationService.navigate('findCare');
  };
  return (
    <ActionCard
      icon={Search}
      title={words.searchTitle}
      text={words.searchText}
      links={[{ title: words.search, onPress: search }]}
    />
  );
}
