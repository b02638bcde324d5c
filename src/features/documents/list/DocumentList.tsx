import { useState } from 'react';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { showAlert } from '@/components/feedback/showAlert';
import { Chips } from '@/components/lists/filter/Chips';
import { type FilterChoices, noChoices } from '@/components/lists/filter/choices';
import { DocumentSearch } from '@/components/lists/filter/DocumentSearch';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { useGrowingAnswer } from '@/module/useGrowingAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { documentCalls, documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';
import { daysAsked } from './daysAsked';
import { EntryList } from './EntryList';

const ALL = 'All';
const SHORTEST = 3;

const LANGUAGES = [
  { key: 'English', title: 'English' },
  { key: 'Spanish', title: 'Español' },
] as const;

interface View {
  search: string;
  kind: string;
  dates: FilterChoices['dates'];
  language: 'English' | 'Spanish';
}

/** Letters and papers of the plan, found by what they are about and when they came. */
export function DocumentList() {
  const texts = useTexts('documentAndForms');
  const tell = useDocumentEvent();
  const { navigate } = useModule<typeof layouts.digital>();
  const [isOpen, setOpen] = useState(false);
  const [view, setView] = useKeptState<View>('documents', {
    search: '',
    kind: ALL,
    dates: noChoices.dates,
    language: useLanguage() === 'es' ? 'Spanish' : 'English',
  });
  const [typed, setTyped] = useState(view.search);
  const choices: FilterChoices = { ...noChoices, dates: view.dates };
  const chips = useFilterChips(choices, []);

  const kinds = useAnswer(documents, documentCalls.getDocumentFormsFilter, {}).answer?.data?.docType ?? [];
  const list = useGrowingAnswer(documents, documentCalls.getDocumentFormsList, JSON.stringify(view), end => ({
    start: 0,
    end,
    sortOrder: '',
    language: [view.language],
    docType: view.kind === ALL ? [] : [view.kind],
    search: view.search,
    dateRange: daysAsked(view.dates),
  }));
  const show = (change: Partial<View>) => setView({ ...view, ...change });
  const isNarrowed = Boolean(view.search || view.dates.from || view.dates.to || view.kind !== ALL);
  const showAll = () => {
    setTyped('');
    show({ search: '', kind: ALL, dates: noChoices.dates });
  };
  return (
    <>
      <DocumentSearch
        placeholder={texts.search}
        kinds={[{ label: texts.allTypes, value: ALL }, ...kinds.map(kind => ({ label: kind, value: kind }))]}
        kind={view.kind}
        onKind={kind => show({ kind })}
        value={typed}
        onChangeText={setTyped}
        shortest={SHORTEST}
        onTooShort={() => showAlert({ title: texts.documentsTab, message: texts.searchTooShort })}
        onSearch={search => show({ search })}
      />
      <ToggleButton items={LANGUAGES} selected={view.language} onSelect={language => show({ language })} />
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
          action: isNarrowed ? { title: texts.allTypes, onPress: showAll } : undefined,
        }}
        onOpen={entry => {
          tell(entry.title);
          navigate('documentsAndFormsDetail', { data: entry });
        }}
      />
    </>
  );
}
