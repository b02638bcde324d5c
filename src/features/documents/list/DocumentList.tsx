import { useState } from 'react';
import { Chips } from '@/components/lists/filter/Chips';
import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import { DocumentSearch } from '@/components/lists/filter/DocumentSearch';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useDocumentEvent } from '../useDocumentEvent';
import { EntryList } from './EntryList';
import { useDocumentList } from './useDocumentList';
import { useTellOpened } from './useTellOpened';

const SHORTEST = 3;

/** Letters and papers of the plan in the member's language, found by what they are about and when they came. */
export function DocumentList() {
  const texts = useTexts('documentAndForms');
  const tell = useDocumentEvent();
  const tellOpened = useTellOpened();
  const { navigate } = useModule<typeof layouts.digital>();
  const [isOpen, setOpen] = useState(false);
  const language = useLanguage() === 'es' ? 'Spanish' : 'English';
  const { view, show, showAll, isNarrowed, kinds, list } = useDocumentList({ language });
  const [typed, setTyped] = useState(view.search);
  const choices: FilterChoices = { ...noChoices, dates: view.dates };
  const chips = useFilterChips(choices, []);
  return (
    <>
      <DocumentSearch
        placeholder={texts.search}
        kinds={kinds}
        kind={view.kind}
        onKind={kind => show({ kind })}
        value={typed}
        onChangeText={setTyped}
        shortest={SHORTEST}
        onSearch={search => show({ search })}
      />
      <Chips items={chips} onClose={({ rest }) => show({ dates: rest.dates })}>
        <FilterButton title={texts.byDate} onPress={() => setOpen(true)} />
      </Chips>
      {isOpen ? (
        <Filter
          sections={[]}
          dates={{}}
          choices={choices}
          onApply={({ dates }) => {
            tell('MY DOCUMENT APPLY');
            setOpen(false);
            show({ dates });
          }}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
      <EntryList
        list={list}
        entries={list.answer?.data}
        total={list.answer?.totalNoOfRecords}
        empty={{
          title: texts.noDocuments,
          message: texts.noDocumentsText,
          action: isNarrowed
            ? {
                title: texts.allTypes,
                onPress: () => {
                  setTyped('');
                  showAll({ language });
                },
              }
            : undefined,
        }}
        onOpen={entry => {
          tellOpened(entry.title);
          navigate('documentsAndFormsDetail', { data: entry });
        }}
      />
    </>
  );
}
