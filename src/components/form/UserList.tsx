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
  /** Stands first and means everybody, where the plan tells about a family as a whole. */
  family?: Entry;
  /** The position of the chosen entry, the family's included. The screen keeps it. */
  selected: number;
  onSelect: (person: Entry, position: number) => void;
  /** Tabs suit a family; a drop-down suits a form. */
  face?: 'tabs' | 'dropDown';
  /** Names the drop-down. */
  title?: string;
}

/** Whose data the page shows. One person alone gets no tabs. */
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
