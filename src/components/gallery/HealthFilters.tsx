/*
 * Puts two filters, wallet and tracker, behind two buttons and lets them share one set of choices.
 * A button opens its filter; applying it stores the new choices and closes it, and the chips are
 * then worked out from those choices. Closing a chip goes through the same function with the
 * choices that remain.
 */
import { useState } from 'react';
import { Chips } from '../lists/filter/Chips';
import { type FilterChoices, noChoices } from '../lists/filter/choices';
import { Filter } from '../lists/filter/Filter';
import { FilterButton } from '../lists/filter/FilterButton';
import { useFilterChips } from '../lists/filter/useFilterChips';
import { useTrackerFilter, useWalletFilter } from '../lists/filter/useHealthFilters';

const wallet = {
  merchants: ['Linden Pharmacy', 'Harbor Optics', 'City Gym', 'Lakeview Lab'],
  rewardsTypes: ['Points', 'Gift card'],
  more: 2,
};
const categories = ['HEART_RATE', 'STEPS', 'SLEEP'];

/** The filters of lists with special criteria. */
export function HealthFilters() {
  // One value for both filters, so they can't be open together; undefined means that neither is.
  const [open, setOpen] = useState<'wallet' | 'tracker'>();
  const [choices, setChoices] = useState<FilterChoices>({ ...noChoices, sort: 'date' });
  const ofWallet = useWalletFilter(wallet);
  // Wrapped in an object to match the shape of the wallet filter, because either one is spread
  // into Filter as props.
  const ofTracker = { sections: useTrackerFilter({ categories, first: 2 }) };
  const apply = (next: FilterChoices) => {
    setChoices(next);
    setOpen(undefined);
  };
  // Chips need the sections of both filters, since the shared choices may come from either one,
  // whichever was opened last.
  const sections = [...ofWallet.sections, ...ofTracker.sections];
  return (
    <>
      <Chips items={useFilterChips(choices, sections)} onClose={({ rest }) => apply(rest)}>
        <FilterButton title="Health wallet" onPress={() => setOpen('wallet')} />
        <FilterButton title="Health tracker" onPress={() => setOpen('tracker')} />
      </Chips>
      {open ? (
        <Filter
          {...(open === 'wallet' ? ofWallet : ofTracker)}
          directed={open === 'wallet'}
          inGroups={open === 'wallet'}
          choices={choices}
          onApply={apply}
          onDismiss={() => setOpen(undefined)}
        />
      ) : null}
    </>
  );
}
