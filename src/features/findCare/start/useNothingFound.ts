/*
 * Chooses what an empty result says, based on the search section in the store, and returns it in
 * the form that `SuggestionList` spreads onto `PageState`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getSmartSearchCategoryData } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { getSearchSection } from './useSuggestions';

const EVERYTHING = 'All';

/** The text for a search without suggestions. Points out if the member is searching only one category. */
export function useNothingFound() {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const searched = useSelector(getSearchSection);
  const sections = useSelector(getSmartSearchCategoryData);
  // A section that isn't in the list is treated like "All": the general message, without a button.
  const section = searched === EVERYTHING ? undefined : sections.find(({ value }) => value === searched);
  if (!section) return { message: texts.nothingSuggested };
  return {
    message: fill(texts.nothingInSection, { section: section.label }),
    action: {
      title: texts.searchEverything,
      // Changes the section in the store, so this hook then returns the general message.
      onPress: () => dispatch(myCareTeam.actions.changeSmartSearchCategory(EVERYTHING)),
    },
  };
}
