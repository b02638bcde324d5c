/*
 * Reads the ticked choices and the sort from the slice and returns them with the functions that
 * change them. Choices come from the slice once it has them and from the back end's offer before
 * that. `start` has to run when the panel opens, to overwrite what an earlier visit left; `turn`
 * and `sortBy` then change the draft, and the caller applies `chosen` and `sort`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { sendEvent } from '@/services/analytics';
import { type Chosen, type SectionName, valueIn } from '../../list/sections';
import type { FilterDisplayData } from '../../slice/filterDisplayData';
import { claims } from '../../state';
import type { GrowingVariant, TickedSection } from './GrowingVariant';
import type { Sort } from './growingView';

type Choice = { selected: boolean };

/** Where the back end tells how many records there are of each choice. */
const COUNTS: Partial<Record<SectionName, 'membersWithCount' | 'typesWithCount'>> = {
  members: 'membersWithCount',
  planType: 'typesWithCount',
};

/** What is ticked in the panel, and how it sorts. The slice keeps it; it counts once the member applies it. */
export function useTicks<Item extends { id: string }>(
  { slice, sections }: GrowingVariant<Item>,
  offered: FilterDisplayData | null,
) {
  const dispatch = useDispatch();
  const kept = useSelector(slice.read);
  // An empty list in the slice still wins over the offer, as `??` passes over null and undefined
  // alone.
  const choicesIn = ({ name, key }: TickedSection): readonly Choice[] => kept[key] ?? offered?.[name] ?? [];
  const tickedIn = (section: TickedSection) =>
    choicesIn(section)
      .filter(({ selected }) => selected)
      .map(choice => valueIn(section.name, choice));

  const sort: Sort = { sortType: kept.sortItem, sortOrder: kept.sortValue };
  // A missing direction is stored as `asc`.
  const sortBy = ({ sortType, sortOrder }: Sort) => {
    dispatch(claims.actions.changeSortItem(sortType));
    dispatch(claims.actions.changeSortValue(sortOrder ?? 'asc'));
  };
  return {
    choicesIn,
    // Undefined, not 0, for sections outside `COUNTS` or a value that the answer doesn't list.
    countOf({ name }: TickedSection, value: string) {
      const counts = COUNTS[name];
      return counts && offered?.[counts]?.find(counted => counted.name === value)?.count;
    },
    chosen: Object.fromEntries(sections.map(section => [section.name, tickedIn(section)])),
    sort,
    sortBy,
    /** The panel opens with what is in force. */
    start({ chosen, ...sorted }: { chosen: Chosen } & Sort) {
      for (const { name, change } of sections) {
        const isChosen = (choice: object) => chosen[name]?.includes(valueIn(name, choice)) ?? false;
        // Each choice is set anew, so with `Denied` as the one chosen status the others become
        // unselected.
        dispatch(change(offered?.[name]?.map(choice => ({ ...choice, selected: isChosen(choice) }))));
      }
      sortBy(sorted);
    },
    turn(section: TickedSection, position: number) {
      const choices = choicesIn(section);
      // The flipped choice is a copy, since Redux state must not be changed in place.
      const turned = (choice: Choice, at: number) =>
        at === position ? { ...choice, selected: !choice.selected } : choice;
      dispatch(section.change(choices.map(turned)));
      if (!section.event) return;
      const [name, action, label] = section.event;
      const value = valueIn(section.name, choices[position] ?? {});
      sendEvent(name, action, label.endsWith(': ') ? label + value : label);
    },
  };
}
