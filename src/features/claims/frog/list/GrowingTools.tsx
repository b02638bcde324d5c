/*
 * Draws the search bar, the chips and the filter panel of a list, and turns what the member does
 * there into calls of the list's `show` and `showAll`. Two sets of choices are at work: `view` is
 * what the list shows now, while `ticks` is the draft in the panel. `open` copies the first into
 * the second, `apply` sends the draft back, and dismissing the panel leaves the view as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/AppButton';
import { Chips } from '@/components/filter/Chips';
import { noChoices } from '@/components/filter/choices';
import { FilterButton } from '@/components/filter/FilterButton';
import { SearchBarComponent } from '@/components/filter/SearchBarComponent';
import { useFilterChips } from '@/components/filter/useFilterChips';
import { useFilterWords } from '@/components/filter/useFilterWords';
import { showAlert } from '@/components/showAlert';
import { useAnswer } from '@/framework/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { dashboard } from '@/session/dashboard';
import { useTexts } from '@/session/texts';
import { type Chosen, filterSources } from '../../list/sections';
import type { GrowingVariant } from './GrowingVariant';
import { isNarrowed } from './growingView';
import { TickPanel } from './TickPanel';
import type { useGrowingList } from './useGrowingList';
import { useTicks } from './useTicks';

/** Shorter texts would find nearly everything. */
const SHORTEST = 3;

interface GrowingToolsProps<Item extends { id: string }> {
  variant: GrowingVariant<Item>;
  list: ReturnType<typeof useGrowingList>;
}

/** Search, filter and sort of an older list. */
export function GrowingTools<Item extends { id: string }>({ variant, list }: GrowingToolsProps<Item>) {
  const { view, show, showAll } = list;
  const { events } = variant;
  const texts = useTexts('claims');
  const words = useFilterWords();
  // Held apart from the view until a search or `apply` sends it on.
  const [typed, setTyped] = useState(view.search);
  const [isOpen, setOpen] = useState(false);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const offered = useAnswer(variant.slice, variant.filterData, { partyId, transactionId: null });
  const ticks = useTicks(variant, offered.answer);
  const sections = variant.sections.map(({ name }) => name);
  const sources = filterSources(offered.answer, sections, useTexts('filter'));
  // The chips come from the view, not from the ticks, so they don't change while the member is
  // still ticking.
  const chips = useFilterChips({ ...noChoices, chosen: view.chosen }, sources);

  const asksForMore = () => showAlert({ title: texts.claimslist, message: texts.claimSearchDesc });
  // The draft is filled before the panel shows, which also overwrites ticks left from a panel that
  // was dismissed.
  const open = () => {
    ticks.start(view);
    setOpen(true);
  };
  // No search text at all is allowed, but one or two characters are not: `ab` with spaces around
  // it is trimmed to 2, below 3, so the alert shows, the panel stays open and nothing is applied.
  const apply = () => {
    const search = typed.trim();
    if (search && search.length < SHORTEST) return asksForMore();
    setOpen(false);
    show({ chosen: ticks.chosen, ...ticks.sort, search });
  };
  // Also asks for the choices anew through `retry`.
  const clear = () => {
    if (events.clear) sendEvent(...events.clear);
    setOpen(false);
    offered.retry();
    showAll();
  };
  // Closing a chip hands over the remaining choices, without search or sort.
  const takeOff = (chosen: Chosen) => {
    if (events.takeOff) sendEvent(...events.takeOff);
    show({ chosen });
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
        <Chips items={chips} onClose={({ rest }) => takeOff(rest.chosen)}>
          <FilterButton onPress={open} />
        </Chips>
        {isNarrowed(view) || view.sortType ? (
          <AppButton kind="smallLink" title={words.clearAll} onPress={clear} />
        ) : null}
      </View>
      {isOpen ? (
        <TickPanel
          variant={variant}
          ticks={ticks}
          onApply={apply}
          onClear={clear}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 },
});
