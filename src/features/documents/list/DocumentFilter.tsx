import { useState } from 'react';
import { Chips } from '@/components/lists/filter/Chips';
import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { useFilterWords } from '@/components/lists/filter/useFilterWords';
import { dayOf } from '@/format/dayOf';
import { useTexts } from '@/member/texts';
import { ALL, type useDocumentList } from './useDocumentList';

type DocumentListView = ReturnType<typeof useDocumentList>;

interface DocumentFilterProps extends Pick<DocumentListView, 'view' | 'kinds'> {
  onApply: (change: Pick<DocumentListView['view'], 'kind' | 'dates'>) => void;
}

/** Filters documents by kind and date. */
export function DocumentFilter({ view, kinds, onApply }: DocumentFilterProps) {
  const { filter } = useTexts('documentAndForms');
  const { documentKind } = useFilterWords();
  const [isOpen, setOpen] = useState(false);
  const section = { key: 'kind', title: documentKind, options: kinds, face: 'radios' } as const;
  const choices: FilterChoices = { ...noChoices, chosen: { kind: [view.kind] }, dates: view.dates };
  const chips = useFilterChips(choices, [
    { ...section, options: kinds.filter(({ value }) => value !== ALL) },
  ]);
  const apply = ({ chosen, dates }: FilterChoices) => onApply({ kind: chosen.kind?.[0] ?? ALL, dates });
  return (
    <>
      <Chips items={chips} onClose={({ rest }) => apply(rest)}>
        <FilterButton title={filter} onPress={() => setOpen(true)} />
      </Chips>
      {isOpen ? (
        <Filter
          title={filter}
          sections={[section]}
          dates={{ last: dayOf(new Date()) }}
          choices={choices}
          onApply={next => {
            setOpen(false);
            apply(next);
          }}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}
