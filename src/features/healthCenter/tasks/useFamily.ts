import { ageGroupOf } from '@/care/select/ageGroup';
import type { CarePlanTask } from '@/services/member/carePlan';
import type { NamedRelative } from '../useCareStart';
import { useChosenPerson } from '../useChosenPerson';

const NO_REWARDS = { rewards: undefined, incentiveValue: undefined, title1: undefined };

/** Whose tasks a page shows. A plan of one person has nobody to choose. */
export function useFamily(people: readonly NamedRelative[]) {
  const [place, setPlace] = useChosenPerson('person', people);
  const person = people.length > 1 ? people[place] : undefined;
  return {
    place,
    setPlace,
    person,
    /** What names nobody is for everybody. Children earn nothing by it. */
    theirsOf: (tasks: readonly CarePlanTask[]) =>
      tasks
        .filter(({ memberName }) => !memberName || !person || memberName === person.memberName)
        .map(task => (ageGroupOf(person) === 'children' ? { ...task, ...NO_REWARDS } : task)),
  };
}
