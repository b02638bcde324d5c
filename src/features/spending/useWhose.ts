import { useAnswer } from '@/framework/module/useAnswer';
import { useKeptState } from '@/framework/module/useModule';
import { useTexts } from '@/session/texts';
import { accumulatorCalls } from './calls';
import { memberIn, peopleIn } from './selectors';
import { accumulators } from './state';

/** Whose amounts the page shows. The member comes back to the same person. */
export function useWhose() {
  const { family } = useTexts('deductibles');
  const { state, answer, retry } = useAnswer(
    accumulators,
    accumulatorCalls.getAccumulatorPeopleListInit,
    {},
    { takesHeld: true },
  );
  const people = peopleIn(answer, family);
  const member = memberIn(answer);
  const [chosen, choose] = useKeptState<number | undefined>('person', undefined);
  const own = people.findIndex(({ personNumber }) => !personNumber || personNumber === member?.personNumber);
  const position = chosen ?? Math.max(own, 0);
  const person = people[position] ?? member;
  return {
    state,
    retry,
    people,
    position,
    choose,
    /** Nobody while the people on the plan are not known. */
    person,
    isFamily: person !== undefined && !person.personNumber,
  };
}
