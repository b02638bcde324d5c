import { type ReactNode, useRef, useState } from 'react';
import { DateRange } from '../../calendar/DateRange';
import type { DayBounds, DayRange } from '../../calendar/days';
import { type FilterChoices, type FilterSource, isChosen, noChoices, pressed } from './choices';
import { FilterPanel, type SortChoice } from './FilterPanel';

interface FilterProps {
  title?: string;
  sections: readonly FilterSource[];
  sortChoices?: readonly SortChoice[];
  /** The member can also choose the direction of the sort. */
  directed?: boolean;
  /** The range of days in the list. Without it, there is no filter by date. */
  dates?: DayBounds;
  /** The active choices. */
  choices: FilterChoices;
  onApply: (choices: FilterChoices) => void;
  /** Removes all choices at once. Without it, that happens when the member applies the filter. */
  onClear?: () => void;
  /** For screens that store each choice at once and return it in `choices`. */
  onChange?: (choices: FilterChoices) => void;
  /** Called for each option that the member switches on or off, with its index in the section. */
  onPress?: (section: string, value: string, position: number) => void;
  /** Puts sort and filter into separate sections that open and close. */
  inGroups?: boolean;
  onDismiss: () => void;
  children?: ReactNode;
}

/** Draw it only while it is open: `{isOpen ? <Filter … /> : null}`. It applies all choices at once. */
export function Filter(props: FilterProps) {
  const { title, sections, sortChoices, directed, dates, inGroups, children } = props;
  const { onApply, onClear, onChange, onPress, onDismiss } = props;
  const [draft, setDraft] = useState(props.choices);
  const [clearings, setClearings] = useState(0);
  const choices = onChange ? props.choices : draft;

  const change = (next: FilterChoices) => {
    setDraft(next);
    onChange?.(next);
  };
  /** Date fields with an invalid day. They show an error, and nothing is applied until it is corrected. */
  const wrong = useRef(new Set<keyof DayRange>());
  const apply = () => {
    if (!wrong.current.size) onApply(choices);
  };
  const clear = () => {
    setClearings(clearings + 1);
    wrong.current.clear();
    // The direction of the sort isn't reset.
    change({ ...noChoices, direction: choices.direction });
    onClear?.();
  };
  return (
    <FilterPanel
      title={title}
      sections={sections.map(section => ({
        title: section.title,
        face: section.face,
        first: section.first,
        options: section.options.map(option => ({
          ...option,
          isChosen: isChosen(choices, section, option.value),
        })),
        onPress: position => {
          const option = section.options[position];
          if (!option) return;
          change(pressed(choices, section, option.value));
          onPress?.(section.key, option.value, position);
        },
      }))}
      sort={
        sortChoices && {
          choices: sortChoices,
          selected: choices.sort,
          // The older lists can also be left unsorted.
          onSelect: sort =>
            change({ ...choices, sort: inGroups && sort === choices.sort ? undefined : sort }),
          direction: directed ? (choices.direction ?? 'asc') : undefined,
          onDirection: direction => change({ ...choices, direction }),
        }
      }
      inGroups={inGroups}
      onApply={apply}
      onClear={clear}
      onDismiss={onDismiss}
    >
      {dates ? (
        <DateRange
          key={clearings}
          value={choices.dates}
          onChange={days => change({ ...choices, dates: days })}
          onWrong={(field, isWrong) => wrong.current[isWrong ? 'add' : 'delete'](field)}
          {...dates}
        />
      ) : null}
      {children}
    </FilterPanel>
  );
}
