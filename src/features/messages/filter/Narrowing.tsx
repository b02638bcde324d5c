import { Chips } from '@/components/lists/filter/Chips';
import type { FilterChoices, FilterSource } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { withKind } from './narrowed';

interface NarrowingProps {
  sections: readonly FilterSource[];
  choices: FilterChoices;
  onChoose: (choices: FilterChoices) => void;
  /** The dialog for choosing filters is open. */
  isOpen: boolean;
  onClose: () => void;
}

/** The active filters of a list, and the dialog for choosing them. */
export function Narrowing({ sections, choices, onChoose, isOpen, onClose }: NarrowingProps) {
  const chips = useFilterChips(choices, sections);
  return (
    <>
      {chips.length ? <Chips items={chips} onClose={({ rest }) => onChoose(rest)} /> : null}
      {isOpen ? (
        <Filter
          sections={sections}
          dates={{}}
          choices={withKind(choices, sections)}
          onApply={next => {
            onChoose(withKind(next, sections));
            onClose();
          }}
          onDismiss={onClose}
        />
      ) : null}
    </>
  );
}
