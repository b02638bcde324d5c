import Search from 'lucide-react-native/icons/search';
import { useDispatch } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { NavigationService } from '@/navigation/NavigationService';
import { creatorOf } from '@/slices/actions';
import { useOverlayWords } from './useOverlayWords';

const clearAdvanceSearchFilters = creatorOf<undefined>('CLEAR_ADVANCE_SEARCH_FILTERS');

/** Leads to a search that nothing from an earlier one narrows. */
export function SearchPane() {
  const dispatch = useDispatch();
  const words = useOverlayWords();
  const search = () => {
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
