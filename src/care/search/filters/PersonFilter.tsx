import { UserList } from '@/components/form/UserList';
import { namesApart } from '@/format/namesApart';
import { useTexts } from '@/member/texts';
import { usePersonFilter } from './usePersonFilter';

/** Filters by the family member who needs care. */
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
