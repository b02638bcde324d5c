import type { PropsWithChildren, ReactNode } from 'react';
import { CollapsiblePanel } from '../../cards/CollapsiblePanel';
import { ToggleButton } from '../../cards/ToggleButton';
import { AppModal } from '../../feedback/AppModal';
import { RadioButtons } from '../../form/RadioButtons';
import { FilterSection, type FilterSectionProps } from './FilterSection';
import { useFilterWords } from './useFilterWords';

type Direction = 'asc' | 'desc';

export interface SortChoice<Key extends string = string> {
  value: Key;
  label: string;
}

interface SortProps {
  title?: string;
  choices: readonly SortChoice[];
  selected?: string | null;
  onSelect: (key: string) => void;
  /** Set if the member can also choose the direction. */
  direction?: Direction;
  onDirection?: (direction: Direction) => void;
}

interface FilterPanelProps {
  title?: string;
  sections: readonly FilterSectionProps[];
  sort?: SortProps;
  /** Puts sort and filter into separate sections that open and close. */
  inGroups?: boolean;
  /** Further fields, such as dates or a name to search for. */
  children?: ReactNode;
  onApply: () => void;
  onClear: () => void;
  /** The panel was closed without applying. */
  onDismiss: () => void;
}

/**
 * What a list can be filtered and sorted by. It stores no choices: each press is passed to the screen, which
 * draws it while it is open.
 */
export function FilterPanel(props: FilterPanelProps) {
  const { title, sections, sort, inGroups, children, onApply, onClear, onDismiss } = props;
  const words = useFilterWords();
  return (
    <AppModal
      isVisible
      title={title ?? (sort ? words.filterAndSort : words.filter)}
      place="bottom"
      closable
      onDismiss={onDismiss}
      buttons={[
        { title: words.apply, onPress: onApply },
        { title: words.clearAll, kind: 'outlined', onPress: onClear },
      ]}
    >
      {sort ? (
        <Group title={sort.title ?? words.sortBy} folds={inGroups}>
          <RadioButtons
            title={inGroups ? undefined : (sort.title ?? words.sortBy)}
            label={sort.title ?? words.sortBy}
            options={sort.choices}
            selected={sort.selected}
            onSelect={sort.onSelect}
          />
          {sort.direction && sort.selected ? (
            <ToggleButton
              items={[
                { key: 'asc', title: words.ascending },
                { key: 'desc', title: words.descending },
              ]}
              selected={sort.direction}
              onSelect={direction => sort.onDirection?.(direction)}
            />
          ) : null}
        </Group>
      ) : null}
      <Group title={words.filterBy} folds={inGroups}>
        {children}
        {sections.map(section => (
          <FilterSection key={section.title} {...section} />
        ))}
      </Group>
    </AppModal>
  );
}

function Group({ title, folds, children }: PropsWithChildren<{ title: string; folds?: boolean }>) {
  if (!folds) return children;
  return (
    <CollapsiblePanel title={title} startsOpen>
      {children}
    </CollapsiblePanel>
  );
}
