/*
 * Joins the filter panel and the chips of active choices to the view of a list. The view owns the
 * choices; this component holds just whether the panel is open. Applying or clearing in the panel
 * closes it and changes the view, while removing a chip filters by the choices that are left.
 */
import { useState } from 'react';
import { Chips } from '@/components/lists/filter/Chips';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { useTexts } from '@/member/texts';
import type { FilterDisplayData } from '../../calls/filterDisplayData';
import { filterSources } from '../../list/sections';
import type { ListRules, useListView } from './useListView';

interface ListFilterProps {
  data: FilterDisplayData | null;
  rules: ListRules;
  view: ReturnType<typeof useListView>;
}

/** Opens the filter, and shows the active choices. */
export function ListFilter({ data, rules, view }: ListFilterProps) {
  const { serviceDate, lastUpdated, typeOfService } = useTexts('claims');
  const [isOpen, setOpen] = useState(false);
  // Chips and panel share these sources, so a choice is named alike in both.
  const sources = filterSources(data, rules.sections, useTexts('filter'));
  const chips = useFilterChips(view.choices, sources);
  // Names for the sort orders. One that isn't listed here is shown by its raw value.
  const labels: Readonly<Record<string, string>> = {
    service: serviceDate,
    lastUpdatedDate: lastUpdated,
    type: typeOfService,
  };
  // Wraps an action of the view so that the panel closes first, and passes the arguments on
  // unchanged. Dismissing goes without it, since nothing is applied.
  const closing =
    <Given extends unknown[]>(act: (...given: Given) => void) =>
    (...given: Given) => {
      setOpen(false);
      act(...given);
    };
  // The panel is mounted only while open, so it starts afresh from view.choices each time, and
  // anything picked but not applied is gone.
  return (
    <>
      <Chips items={chips} onClose={({ rest }) => view.filterByRest(rest)}>
        <FilterButton onPress={() => setOpen(true)} />
      </Chips>
      {isOpen ? (
        <Filter
          sections={sources}
          sortChoices={rules.sorts.map(value => ({ value, label: labels[value] ?? value }))}
          dates={{}}
          choices={view.choices}
          onApply={closing(view.filter)}
          onClear={closing(view.clear)}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}
