import { useDispatch, useSelector } from 'react-redux';
import { UserList } from '@/components/form/UserList';
import { getOrvStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { getRelationships, getSearchedMember, isSingleSubscriber } from '../../selectors';
import { myCareTeam } from '../../state';

/** Who of the family needs care. A price that is on show already was worked out for one of them. */
export function PersonFilter() {
  const dispatch = useDispatch();
  const texts = useTexts('providerSearch');
  const people = useSelector(getRelationships);
  const isAlone = useSelector(isSingleSubscriber);
  const isMedicare = useSelector(getOrvStatus);
  const searched = useSelector(getSearchedMember);
  const isPriced = useSelector((root: object) => {
    const { searchedFor, epsChoice } = myCareTeam.read(root);
    return Boolean(searchedFor?.comingFrom) || epsChoice?.type === 'procedure';
  });
  if (isAlone || isMedicare || isPriced || !people.length) return null;
  return (
    <UserList
      face="dropDown"
      title={texts.memberName}
      people={people.map(({ label, firstName = '' }) => ({ value: label ?? firstName }))}
      selected={people.findIndex(({ personNo }) => personNo === searched?.personNo)}
      onSelect={(_person, position) =>
        dispatch(myCareTeam.actions.actionChangeMemberNameValue(people[position] ?? null))
      }
    />
  );
}
