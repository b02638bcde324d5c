import { useDispatch, useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { getFindCareInit, getRelationships, getSearchedMember, isSingleSubscriber } from '../../selectors';
import { myCareTeam } from '../../state';

/**
 * The family member who needs care. Undefined if there is nobody else to choose, or if the prices shown were calculated
 * for one person.
 */
export function usePersonFilter() {
  const dispatch = useDispatch();
  const people = useSelector(getRelationships);
  const isAlone = useSelector(isSingleSubscriber);
  const isMedicare = useSelector(getOrvStatus);
  const searched = useSelector(getSearchedMember);
  const self = useSelector(getFindCareInit)?.demographicInfo;
  const isPriced = useSelector((root: object) => {
    const { searchedFor, epsChoice } = myCareTeam.read(root);
    return Boolean(searchedFor?.comingFrom || searchedFor?.service) || epsChoice?.type === 'procedure';
  });
  if (isAlone || isMedicare || isPriced || !people.length) return undefined;
  const choose = (person: typeof searched) =>
    void dispatch(myCareTeam.actions.actionChangeMemberNameValue(person ?? null));
  return { people, searched, choose, chooseSelf: () => choose(self) };
}
