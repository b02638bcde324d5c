/*
 * Lets members narrow and sort the history, either in a filter that opens on request or with a
 * drop-down for one person. The choices belong to the parent: the chips, the drop-down and the
 * filter all hand a complete new set to onChoose. The people and kinds on offer come from a
 * request of their own, so the sections are empty until it is answered.
 */
import { useState } from 'react';
import { DropDownButton } from '@/components/form/DropDownButton';
import { Chips } from '@/components/lists/filter/Chips';
import type { FilterChoices, FilterSource } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { rewardsDigital } from '../state';
import { historyQuery, KINDS, PEOPLE, withPerson } from './historyQuery';
import { useHistoryEvents } from './useHistoryEvents';

interface HistoryFilterProps {
  choices: FilterChoices;
  /**
   * Gets the whole new set of choices, not just what changed.
   */
  onChoose: (choices: FilterChoices) => void;
  /** The activities can be filtered by family member. */
  hasFamily: boolean;
}

/** Filters the activities by person and kind, and chooses their order. */
export function HistoryFilter({ choices, onChoose, hasFamily }: HistoryFilterProps) {
  const texts = useTexts('rewards');
  const events = useHistoryEvents();
  const [isOpen, setOpen] = useState(false);
  const { answer } = useAnswer(rewardsDigital, rewardsDigital.calls.getRewardsFilter, {});
  const { members = [], activityTypes = [] } = answer?.data ?? {};
  // The kinds that have a label. A kind from the answer that is missing here is left out of the
  // options.
  const kinds: Readonly<Record<string, string>> = {
    points: texts.activityPoints,
    dollars: texts.activityDollars,
  };
  // The name is also the value, and historyQuery sends it on as memberName.
  const people = members.map(({ name }) => ({ value: name, label: name }));
  // A section with fewer than two options is dropped, as there is nothing to choose between.
  const sections: FilterSource[] = [
    { key: PEOPLE, title: texts.memberTitle, options: people },
    {
      key: KINDS,
      title: texts.activityTypeTitle,
      options: activityTypes.flatMap(value => (kinds[value] ? [{ value, label: kinds[value] }] : [])),
    },
  ].filter(({ options }) => options.length > 1);
  const chips = useFilterChips(choices, sections);
  // With nobody chosen, the drop-down selects '', the value of the entry for everybody. Two
  // people, such as Ada and Ben, can't be one selected entry, so it selects none and shows 'Ada,
  // Ben' as its placeholder.
  const chosen = choices.chosen[PEOPLE] ?? [];

  const open = () => {
    events.openFilter();
    setOpen(true);
  };
  const apply = (next: FilterChoices) => {
    // The query is built just for its sortOrder, which is null unless the sort is 'asc' or 'desc'.
    // The empty layout affects the range alone, which isn't used here.
    events.filter(historyQuery(next, '').sortOrder);
    setOpen(false);
    onChoose(next);
  };
  return (
    <>
      <Chips items={chips} onClose={({ rest }) => onChoose(rest)}>
        {hasFamily && people.length > 1 ? (
          <DropDownButton
            face="box"
            showsTitle
            title={texts.selectFamilyMember}
            entries={[{ value: '', label: texts.everybody }, ...people]}
            selected={chosen.length > 1 ? null : (chosen[0] ?? '')}
            placeholder={chosen.join(', ')}
            onSelect={({ value }) => onChoose(withPerson(choices, value))}
          />
        ) : null}
        <FilterButton title={texts.filterTitle} onPress={open} />
      </Chips>
      {isOpen ? (
        <Filter
          sections={sections}
          sortChoices={[
            { value: 'desc', label: texts.rewardFilterNewestSorting },
            { value: 'asc', label: texts.rewardFilterOldestSorting },
          ]}
          choices={choices}
          onApply={apply}
          onClear={events.clearFilter}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}
