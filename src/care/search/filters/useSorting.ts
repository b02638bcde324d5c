import { useDispatch, useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { isOutOfState, isPreferredOnly } from '../../selectors';
import { myCareTeam } from '../../state';
import { useWantedEvent } from '../../useFindCareEvent';
import { SORTS, type SortName, sortOf } from './sorts';

const { actions } = myCareTeam;

/** Events use the English names of these orders in both languages. */
const COUNTED_AS: Partial<Record<SortName, string>> = {
  byDistance: 'Nearest to Me',
  byDistanceDown: 'Furthest from Me',
};

/** The order of the list, with a function to change it unless another filter determines it. */
export function useSorting() {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const isAway = useSelector(isOutOfState);
  const sought = useSelector(myCareTeam.read);
  const report = useWantedEvent(sought.searchedFor?.costTriageValue);

  const choose = (name: SortName) => {
    const { column, away, type } = SORTS[name];
    const word = type && `${type}ENDING`;
    dispatch(actions.actionChangeSelectedSortType(isAway ? type : word));
    dispatch(actions.actionChangeSelectedSortColumn(isAway ? away : column));
    if (column && column !== 'COST')
      sendEvent('link_click', {
        link_type: 'radio',
        link_text: `sort by > ${COUNTED_AS[name] ?? texts[name]}`,
      });
    if (column === 'COST')
      report(
        isAway ? 'FIND_CARE_RESULTS_OOS' : 'FIND_CARE_RESULTS',
        type === 'DESC' ? 'SORT_COST_HIGH_TO_LOW' : 'SORT_COST_LOW_TO_HIGH',
      );
  };
  const isFixed = useSelector(isPreferredOnly);
  return {
    sort: isFixed
      ? ('byDistance' as const)
      : sortOf(sought.ChangeSelectedSortColumn, sought.ChangeSelectedSortType),
    isFixed,
    choose,
  };
}
