import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getFindCareInit, getRelationships } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { inThisSession } from '@/session/inThisSession';

const { actions, read } = myCareTeam;

/** Makes searches apply to this person on the contract while the page is open. True once that is set. */
export function useSearchedPerson(personNum?: string): boolean {
  const store = useStore<object>();
  const ownNumber = useSelector(getFindCareInit)?.personNo;
  const person = useSelector((root: object) =>
    personNum === ownNumber
      ? undefined
      : getRelationships(root).find(({ personNo }) => personNo === personNum),
  );
  const wanted = person ?? null;
  useEffect(() => {
    const before = read(store.getState()).memberNameValue;
    store.dispatch(actions.actionChangeMemberNameValue(wanted));
    // Later searches are for the same person as before.
    return inThisSession(() => store.dispatch(actions.actionChangeMemberNameValue(before)));
  }, [store, wanted]);
  return useSelector((root: object) => read(root).memberNameValue) === wanted;
}
