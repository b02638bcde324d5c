import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { isOutOfState } from '../../selectors';
import { myCareTeam } from '../../state';
import { SORTS, type SortName, sortOf } from './sorts';

const { actions } = myCareTeam;

/** The order of the list, and the way to another one. */
export function useSorting() {
  const dispatch = useDispatch();
  const language = useLanguage();
  const isAway = useSelector(isOutOfState);
  const sought = useSelector(myCareTeam.read);

  const choose = (name: SortName) => {
    const { column, away, type } = SORTS[name];
    const word = type && `${type}ENDING`;
    dispatch(actions.actionChangeSelectedSortType(isAway ? type : word));
    dispatch(actions.actionChangeSelectedSortColumn(isAway ? away : column));
    if (column !== 'COST') return;
    const { category, subCategory } = sought.searchedFor?.costTriageValue ?? {};
    dispatch(
      actions.postEventRequest({
        capability: 'FIND_CARE',
        subCapability: isAway ? 'FIND_CARE_RESULTS_OOS' : 'FIND_CARE_RESULTS',
        language,
        subSubCapability: type === 'DESC' ? 'SORT_COST_HIGH_TO_LOW' : 'SORT_COST_LOW_TO_HIGH',
        additionalAttributes: {
          procedureCategory: category,
          procedureSubCategory: subCategory,
          condition: category,
          procedure: sought.ChangeSelectedSpecialistType?.label,
          providerAddress: sought.ChangeSelectedLocation?.address,
        },
      }),
    );
  };
  return { sort: sortOf(sought.ChangeSelectedSortColumn, sought.ChangeSelectedSortType), choose };
}
