import type { ReactNode } from 'react';
import { ToggleButton } from '../../cards/ToggleButton';
import { AppModal } from '../../feedback/AppModal';
import { RadioButtons } from '../../form/RadioButtons';
import { FilterSection, type FilterSectionProps } from './FilterSection';
import { useFilterWords } from './useFilterWords';

export type Direction = 'asc' | 'desc';

export interface SortChoice<Key extends string = string> {
  value: Key;
  label: string;
}

interface SortProps {
  title?: string;
  choices: readonly SortChoice[];
  selected?: string | null;
  onSelect: (key: string) => void;
  /** Given where the member also chooses the order. */
  direction?: Direction;
  onDirection?: (direction: Direction) => void;
}

interface FilterPanelProps {
  title?: string;
  sections: readonly FilterSectionProps[];
  sort?: SortProps;
  /** Further fields: dates, a name to look for. */
  children?: ReactNode;
  onApply: () => void;
  onClear: () => void;
  /** Closed without applying. */
  onDismiss: () => void;
}

/**
 * What a list can be narrowed to and sorted by. It holds no choice itself: each press goes to its screen, on which it
 * stands while it is open.
 */
export function FilterPanel(props: FilterPanelProps) {
  const { title, sections, sort, children, onApply, onClear, onDismiss } = props;
  const words = useFilterWords();
  return (
    <AppModal
      isVisible
      title={title ?? words.filterAndSort}
      place="bottom"
      closable
      onDismiss={onDismiss}
      buttons={[
        { title: words.apply, onPress: onApply },
        { title: words.clearAll, kind: 'outlined', onPress: onClear },
      ]}
    >
      {sort ? (
        <>
          <RadioButtons
            title={sort.title ?? words.sortBy}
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
        </>
      ) : null}
      {children}
      {sections.map(section => (
        <FilterSection key={section.title} {...section} />
      ))}
    </AppModal>
  );
}
