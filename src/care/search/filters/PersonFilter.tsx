import { UserList } from '@/components/form/UserList';
import { namesApart } from '@/format/namesApart';
import { useTexts } from '@/member/texts';
import { usePersonFilter } from './usePersonFilter';

/** For whom of the family the list is. */
export function PersonFilter() {
  const { memberName } = useTexts('providerSearch');
  const filter = usePersonFilter();
  if (!filter) return null;
  const { people, searched, choose } = filter;
  const names = namesApart(people);
  return (
    <UserList
      face="dropDown"
      title={memberName}
      people={people.map(({ label }, place) => ({ value: label || (names[place] ?? '') }))}
      selected={people.findIndex(({ personNo }) => personNo === searched?.personNo)}
      onSelect={(_person, position) => choose(people[position])}
    />
  );
}
