import { useState } from 'react';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { showTaxStatementsFlag } from '@/member/links/navigationKeys';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useDocumentEvent } from '../useDocumentEvent';
import { DocumentFilter } from './DocumentFilter';
import { EntryList } from './EntryList';
import { useDocumentList } from './useDocumentList';
import { useTellOpened } from './useTellOpened';

const SHORTEST = 3;

/** The plan's letters and documents in the member's language, which can be searched and filtered by date. */
export function DocumentList({ search }: { search?: string }) {
  const texts = useTexts('documentAndForms');
  const { noneFoundMessage } = useTexts('claims');
  const { taxStatements, taxStatementsDesc } = useTexts('dashboard');
  const hasTaxForms = useSelector(showTaxStatementsFlag);
  const tell = useDocumentEvent();
  const tellOpened = useTellOpened();
  const { navigate } = useModule<typeof layouts.digital>();
  const language = useLanguage() === 'es' ? 'Spanish' : 'English';
  const { view, show, showAll, isNarrowed, kinds, askKinds, list } = useDocumentList({
    language,
    ...(search && { search }),
  });
  const [typed, setTyped] = useState(view.search);
  return (
    <>
      <SearchBarComponent
        placeholder={texts.search}
        value={typed}
        onChangeText={setTyped}
        shortest={SHORTEST}
        onTooShort={() => {
          askKinds();
          showAlert({ title: texts.DocumentsForms, message: texts.searchTooShort });
        }}
        onSearch={wanted => show({ search: wanted })}
      />
      <DocumentFilter
        view={view}
        kinds={kinds}
        onApply={change => {
          tell('MY DOCUMENT APPLY');
          show({ ...change, search: typed.trim() });
        }}
      />
      <EntryList
        list={list}
        entries={list.answer?.data}
        total={list.answer?.totalNoOfRecords}
        empty={{
          title: texts.noDocuments,
          message: isNarrowed ? noneFoundMessage : texts.noDocumentsText,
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
      {/* Many members look for tax forms here. */}
      {hasTaxForms && isNarrowed && listState(list.state, list.answer?.data) === 'empty' ? (
        <RowCard>
          <LinkRow
            title={taxStatements}
            note={taxStatementsDesc}
            onPress={() => NavigationService.navigate('taxStatements')}
          />
        </RowCard>
      ) : null}
    </>
  );
}
