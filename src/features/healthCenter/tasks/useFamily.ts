import { ageGroupOf } from '@/care/select/ageGroup';
import type { CarePlanTask } from '@/services/member/carePlan';
import type { NamedRelative } from '../useCareStart';
import { useChosenPerson } from '../useChosenPerson';

const NO_REWARDS = { rewards: undefined, incentiveValue: undefined, title1: undefined };

/** The person whose tasks are shown. Plans with only one person have no choice. */
export function useFamily(people: readonly NamedRelative[]) {
  const [place, setPlace] = useChosenPerson('person', people);
  const person = people.length > 1 ? people[place] : undefined;
  return {
    place,
    setPlace,
    person,
    /** Tasks without a name are for everybody, but children earn no rewards for them. */
    theirsOf: (tasks: readonly CarePlanTask[]) =>
      tasks
        .filter(({ memberName }) => !memberName || !person || memberName === person.memberName)
        .map(task => (ageGroupOf(person) === 'children' ? { ...task, ...NO_REWARDS } : task)),
  };
}
