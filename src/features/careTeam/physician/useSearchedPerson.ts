import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { getFindCareInit, getRelationships } from '@/care/selectors';
import { myCareTeam } from '@/care/state';

const { actions, read } = myCareTeam;

/** Searches for this person of the contract while the page is open, and says when that is settled. */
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
    // The next search is for whom it was before.
    return () => void store.dispatch(actions.actionChangeMemberNameValue(before));
  }, [store, wanted]);
  return useSelector((root: object) => read(root).memberNameValue) === wanted;
}
