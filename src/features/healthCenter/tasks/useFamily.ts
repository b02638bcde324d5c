import type { CarePlanTask } from '@/services/member/carePlan';
import type { NamedRelative } from '../useCareStart';
import { useChosenPerson } from '../useChosenPerson';

/** Whose tasks a page shows. A plan of one person has nobody to choose. */
export function useFamily(people: readonly NamedRelative[]) {
  const [place, setPlace] = useChosenPerson('person', people);
  const person = people.length > 1 ? people[place] : undefined;
  return {
    place,
    setPlace,
    person,
    /** What names nobody is for everybody. */
    isTheirs: ({ memberName }: CarePlanTask) => !memberName || !person || memberName === person.memberName,
  };
}
