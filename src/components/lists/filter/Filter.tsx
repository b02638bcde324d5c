import { type ReactNode, useRef, useState } from 'react';
import { DateRange } from '../../calendar/DateRange';
import type { DayBounds, DayRange } from '../../calendar/days';
import { type FilterChoices, type FilterSource, isChosen, noChoices, pressed } from './choices';
import { FilterPanel, type SortChoice } from './FilterPanel';

interface FilterProps {
  title?: string;
  sections: readonly FilterSource[];
  sortChoices?: readonly SortChoice[];
  /** The member also chooses the direction of the sort. */
  directed?: boolean;
  /** Which days the list reaches; without them it is not filtered by date. */
  dates?: DayBounds;
  /** What is in force. */
  choices: FilterChoices;
  onApply: (choices: FilterChoices) => void;
  /** Takes every choice off at once. Without it they are off when the member applies. */
  onClear?: () => void;
  /** For screens that keep each choice as it is made, and then give it back in `choices`. */
  onChange?: (choices: FilterChoices) => void;
  /** Told of each option that the member turns on or off, and its place in the section. */
  onPress?: (section: string, value: string, position: number) => void;
  /** Sort and filter fold away, each under a title of its own. */
  inGroups?: boolean;
  onDismiss: () => void;
  children?: ReactNode;
}

/** Stands on the page while it is open: `{isOpen ? <Filter … /> : null}`. Its result comes when the member applies. */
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
  /** Fields whose day can't be chosen: they say so, and the member mends or clears them first. */
  const wrong = useRef(new Set<keyof DayRange>());
  const apply = () => {
    if (!wrong.current.size) onApply(choices);
  };
  const clear = () => {
    setClearings(clearings + 1);
    wrong.current.clear();
    // The order stays as it was shown.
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
          // The older lists can do without an order again.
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
