/*
 * Translates a variant and its ticks into the props of `FilterPanel`, and its presses back into
 * calls of `useTicks`. The three callbacks go through untouched, so applying and dismissing are
 * decided by the caller.
 */
import { FilterPanel } from '@/components/filter/FilterPanel';
import { useTexts } from '@/session/texts';
import { valueIn } from '../../list/sections';
import { useNameOf } from '../../useNameOf';
import type { GrowingVariant } from './GrowingVariant';
import type { useTicks } from './useTicks';

interface TickPanelProps<Item extends { id: string }> {
  variant: GrowingVariant<Item>;
  ticks: ReturnType<typeof useTicks>;
  onApply: () => void;
  onClear: () => void;
  onDismiss: () => void;
}

/** What an older list can be narrowed to, and sorted by in both directions. */
export function TickPanel<Item extends { id: string }>({ variant, ticks, ...events }: TickPanelProps<Item>) {
  const words = useTexts('filter');
  const nameOf = useNameOf();
  const { sort } = ticks;
  return (
    <FilterPanel
      {...events}
      sections={variant.sections.map(section => ({
        title: words[section.name],
        face: section.name === 'planYear' ? 'chips' : 'checks',
        options: ticks.choicesIn(section).map(choice => {
          // One value serves both the label and the count, so the count doesn't depend on how the
          // label reads.
          const value = valueIn(section.name, choice);
          return { label: nameOf(value), isChosen: choice.selected, count: ticks.countOf(section, value) };
        }),
        // `position` counts within `choicesIn`, so the options must keep that order, with none
        // left out.
        onPress: position => ticks.turn(section, position),
      }))}
      sort={{
        choices: variant.sorts.map(value => ({ value, label: words[value] ?? value })),
        selected: sort.sortType,
        // The direction is kept: from `status` descending, choosing `member` gives `member`
        // descending.
        onSelect: sortType => ticks.sortBy({ ...sort, sortType }),
        direction: sort.sortOrder ?? 'asc',
        onDirection: sortOrder => ticks.sortBy({ ...sort, sortOrder }),
      }}
    />
  );
}
