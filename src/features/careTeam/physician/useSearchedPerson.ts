import { useEffect } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { getRelativeName } from '@/care/careTeam';
import { startQuestion } from '@/care/search/useFindCareStart';
import { getFindCareInit, getRelationships } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { inThisSession } from '@/session/inThisSession';

const { actions, calls, read } = myCareTeam;

/**
 * Makes searches apply to this person on the contract while the page is open. `shown` once that is set. Without a
 * relative's record, they would be for the member, whose doctors may see no children.
 */
export function useSearchedPerson(personNum?: string) {
  const store = useStore<object>();
  const question = useSelector(startQuestion, shallowEqual);
  const start = useAnswer(myCareTeam, calls.getFindCareInit, question, { takesHeld: true });
  const isRelative = useSelector((root: object) => getRelativeName(root, personNum) !== undefined);
  const ownNumber = useSelector(getFindCareInit)?.personNo;
  const person = useSelector(getRelationships).find(({ personNo }) => personNo === personNum);
  const wanted = (personNum !== ownNumber && person) || null;
  useEffect(() => {
    const before = read(store.getState()).memberNameValue;
    store.dispatch(actions.actionChangeMemberNameValue(wanted));
    // Later searches are for the same person as before.
    return inThisSession(() => store.dispatch(actions.actionChangeMemberNameValue(before)));
  }, [store, wanted]);
  const isSet = useSelector((root: object) => read(root).memberNameValue) === wanted;
  const state = isRelative ? partState(start.state, person) : 'shown';
  return { state: state === 'shown' && !isSet ? 'loading' : state, retry: start.retry };
}
