import { Tabs } from '../cards/Tabs';
import { useWords } from '../text/useWords';
import { DropDownButton } from './DropDownButton';

interface Person {
  /** The name to show. */
  value: string;
  personNumber?: string;
}

interface UserListProps<Entry extends Person> {
  people: readonly Entry[];
  /** Comes first and means everybody, if the plan has data for the family as a whole. */
  family?: Entry;
  /** The index of the chosen entry, counting the family. The screen stores it. */
  selected: number;
  onSelect: (person: Entry, position: number) => void;
  /** Use tabs for a family's data, and a drop-down in forms. */
  face?: 'tabs' | 'dropDown';
  /** The name of the drop-down. */
  title?: string;
}

/** Chooses whose data the page shows. A single person gets no tabs. */
export function UserList<Entry extends Person>(props: UserListProps<Entry>) {
  const { people, family, selected, onSelect, face = 'tabs', title } = props;
  const words = useWords();
  const entries = family ? [family, ...people] : people;
  const select = (position: number) => {
    const person = entries[position];
    if (person && position !== selected) onSelect(person, position);
  };
  if (face === 'dropDown')
    return (
      <DropDownButton
        title={title ?? words.person}
        entries={entries.map(({ value }, position) => ({ label: value, value: position }))}
        selected={selected}
        onSelect={(_, position) => select(position)}
        placeholder={words.choose}
      />
    );
  if (entries.length < 2) return null;
  return (
    <Tabs
      items={entries.map(({ value }, position) => ({ key: `${position}`, title: value }))}
      selected={`${selected}`}
      onSelect={(_, position) => select(position)}
    />
  );
}
