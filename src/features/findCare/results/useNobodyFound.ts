/*
 * Chooses the words and the single action for an empty list. Filters are blamed first and can be
 * cleared; without them the search can be widened to the largest distance, and once that is
 * reached no action is left.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useFilterChips } from '@/care/search/filters/useFilterChips';
import { MOST_MILES } from '@/care/search/searchRequest';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';

const { actions } = myCareTeam;

/** The text for a search without results, with a suggestion for what to change. */
export function useNobodyFound() {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const { ChangeSelectedDistance: miles, searchedFor } = useSelector(myCareTeam.read);
  // Counted as 1 below: one chip at the largest distance gives 1 > 1, so no filters, while two
  // give 2 > 1.
  const isWidest = miles === MOST_MILES;
  // The largest distance doesn't count as a filter.
  const hasFilters = useFilterChips().length > Number(isWidest);
  if (hasFilters)
    return {
      title: texts.noneFound,
      message: texts.noneFoundText,
      action: { title: texts.showAll, onPress: () => void dispatch(actions.clearFilters()) },
    };
  const elsewhere = isWidest ? texts.noneFoundElsewhere : texts.noneNearText;
  return {
    title: texts.noneFound,
    message: searchedFor?.providerName ? texts.noneNamedText : elsewhere,
    action: isWidest
      ? undefined
      : {
          title: fill(texts.searchWithin, { miles: String(MOST_MILES) }),
          onPress: () => void dispatch(actions.actionChangeSelectedDistance(MOST_MILES)),
        },
  };
}
