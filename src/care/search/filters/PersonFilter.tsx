import { UserList } from '@/components/form/UserList';
import { useTexts } from '@/member/texts';
import { usePersonFilter } from './usePersonFilter';

/** For whom of the family the list is. */
export function PersonFilter() {
  const { memberName } = useTexts('providerSearch');
  const filter = usePersonFilter();
  if (!filter) return null;
  const { people, searched, choose } = filter;
  return (
    <UserList
      face="dropDown"
      title={memberName}
      people={people.map(({ label, firstName = '' }) => ({ value: label ?? firstName }))}
      selected={people.findIndex(({ personNo }) => personNo === searched?.personNo)}
      onSelect={(_person, position) => choose(people[position])}
    />
  );
}
