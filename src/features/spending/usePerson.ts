import { useKeptState } from '@/framework/module/useModule';
import type { RelationshipList } from '@/services/member/benefits';
import { useTexts } from '@/session/texts';
import { memberIn, peopleIn } from './selectors';

/** Whose amounts the page shows, of all whom the plan lists. The member comes back to the same person. */
export function usePerson(list: RelationshipList | null) {
  const { family } = useTexts('deductibles');
  const people = peopleIn(list, family);
  const member = memberIn(list);
  const [chosen, choose] = useKeptState<number | undefined>('person', undefined);
  const own = people.findIndex(({ personNumber }) => !personNumber || personNumber === member?.personNumber);
  const position = chosen ?? Math.max(own, 0);
  const person = people[position];
  return {
    people,
    position,
    choose,
    /** Nobody while the people on the plan are not known. */
    person: person ?? member,
    /** Left out when the plan tells nobody apart. */
    isFamily: person && !person.personNumber,
  };
}
