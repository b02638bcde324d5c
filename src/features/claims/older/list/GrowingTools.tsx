/*
 * Lets the member search, filter and sort, while the applied choices stay in the view of
 * useGrowingList. Typed text and the open filter are only local drafts: they reach the list
 * through show, which starts it at its first ten records and scrolls to the top. The filter's
 * sections are built from a separate answer, asked for with the variant's filterData call.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { showAlert } from '@/components/feedback/showAlert';
import { Chips } from '@/components/lists/filter/Chips';
import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { useFilterWords } from '@/components/lists/filter/useFilterWords';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { filterSources } from '../../list/sections';
import type { GrowingVariant } from './GrowingVariant';
import { isNarrowed } from './growingView';
import type { useGrowingList } from './useGrowingList';

/** Shorter texts would match almost everything. */
const SHORTEST = 3;

interface GrowingToolsProps<Item extends { id: string }> {
  variant: GrowingVariant<Item>;
  list: ReturnType<typeof useGrowingList>;
}

/** Search, filter and sort of an older list. */
export function GrowingTools<Item extends { id: string }>({ variant, list }: GrowingToolsProps<Item>) {
  const { events, choiceEvents } = variant;
  const { view, show, showAll } = list;
  const texts = useTexts('claims');
  const names = useTexts('filter');
  const { clearAll } = useFilterWords();
  // This draft may differ from the applied search until the member searches or applies the filter.
  const [typed, setTyped] = useState(view.search);
  const [isOpen, setOpen] = useState(false);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const offered = useAnswer(variant.slice, variant.filterData, { partyId, transactionId: null });
  const sources = filterSources(offered.answer, variant.sections, names, {
    isOlder: true,
    firstPeople: variant.firstPeople,
  });
  // Built from the applied view and not from the draft, so a filter that is dismissed without
  // applying leaves nothing behind.
  const choices: FilterChoices = {
    ...noChoices,
    chosen: view.chosen,
    sort: view.sortType ?? undefined,
    direction: view.sortOrder ?? undefined,
  };
  const chips = useFilterChips(choices, sources);

  const asksForMore = () => showAlert({ title: texts.claimslist, message: texts.claimSearchDesc });
  // Applying also takes along the text in the search bar. "ha" is refused before the filter
  // closes, so its ticks aren't lost, while an empty text passes and means no search. A direction
  // is kept only together with a sort, and is ascending unless chosen.
  const apply = ({ chosen, sort, direction = 'asc' }: FilterChoices) => {
    const search = typed.trim();
    if (search && search.length < SHORTEST) return asksForMore();
    setOpen(false);
    show({ chosen, sortType: sort ?? null, sortOrder: sort ? direction : null, search });
  };
  // Passes on only the remaining choices, so the applied sort and search stay as they are.
  const takeOff = (rest: FilterChoices) => {
    if (events.takeOff) sendEvent(...events.takeOff);
    show({ chosen: rest.chosen });
  };
  // The typed text needs its own reset: if "ha" was never applied, the applied search doesn't
  // change, so the parent's key wouldn't remount these tools.
  const clear = () => {
    if (events.clear) sendEvent(...events.clear);
    setOpen(false);
    offered.retry();
    setTyped('');
    showAll();
  };
  // Sections without an event aren't counted. A label like "Type: " gets the value added, as in
  // "Type: Dental"; the colon must be followed by a space, or the label is sent alone.
  const countChoice = (section: string, value: string) => {
    if (!choiceEvents[section]) return;
    const [name, action, label] = choiceEvents[section];
    sendEvent(name, action, label.endsWith(': ') ? label + value : label);
  };
  return (
    <>
      {variant.isSearched ? (
        <SearchBarComponent
          value={typed}
          onChangeText={setTyped}
          shortest={SHORTEST}
          onTooShort={asksForMore}
          onSearch={search => show({ search })}
        />
      ) : null}
      <View style={styles.choices}>
        <Chips items={chips} onClose={({ rest }) => takeOff(rest)}>
          <FilterButton onPress={() => setOpen(true)} />
        </Chips>
        {isNarrowed(view) || view.sortType ? (
          <AppButton kind="smallLink" title={clearAll} onPress={clear} />
        ) : null}
      </View>
      {isOpen ? (
        <Filter
          sections={sources}
          sortChoices={variant.sorts.map(value => ({ value, label: names[value] ?? value }))}
          directed
          inGroups
          choices={choices}
          onApply={apply}
          onClear={clear}
          onPress={countChoice}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 },
});
