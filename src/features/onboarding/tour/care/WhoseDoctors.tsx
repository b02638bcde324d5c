import { UserList } from '@/components/form/UserList';
import { namesApart } from '@/format/namesApart';
import { useTexts } from '@/member/texts';
import type { useDoctors } from './useDoctors';

/** Chooses whose doctors the page shows, if there are several people on the plan. */
export function WhoseDoctors({ people, person, pick }: ReturnType<typeof useDoctors>) {
  const { whoseDoctors } = useTexts('unBoxYourPlan');
  if (!person || people.length < 2) return null;
  return (
    <UserList
      face="dropDown"
      title={whoseDoctors}
      people={namesApart(people).map((value, place) => ({ value, personNumber: people[place]?.personNo }))}
      selected={people.indexOf(person)}
      onSelect={({ personNumber }) => pick(personNumber)}
    />
  );
}
