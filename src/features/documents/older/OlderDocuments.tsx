/*
 * Shows the plan's documents with a search, a filter by kind and a switch between two languages.
 * The typed text is separate from the view that is being searched, so typing alone loads nothing.
 * Choosing a kind or a language also applies the typed text, if it is long enough.
 */
import { useState } from 'react';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { showAlert } from '@/components/feedback/showAlert';
import { DocumentSearch } from '@/components/lists/filter/DocumentSearch';
import { useFilterWords } from '@/components/lists/filter/useFilterWords';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { EntryList } from '../list/EntryList';
import { type DocumentLanguage, useDocumentList } from '../list/useDocumentList';
import type { layouts } from '../screens';
import { TextLink } from '../TextLink';
import { shortened } from './shortened';

/**
 * The fewest characters for a search, not counting spaces around them.
 */
const SHORTEST = 3;

/**
 * The keys are the values that the request uses, and the titles name each language in its own
 * words.
 */
const LANGUAGES = [
  { key: 'English', title: 'English' },
  { key: 'Spanish', title: 'Español' },
] as const satisfies readonly { key: DocumentLanguage; title: string }[];

const count = (action: string, label: string) => sendEvent('documents and forms scenario', action, label);

interface OlderDocumentsProps {
  searchText?: string;
  data?: string;
}

/** The plan's documents in a language that the member chooses on this page. */
export default function OlderDocuments({ searchText = '', data }: OlderDocumentsProps) {
  const texts = useTexts('documentAndForms');
  const { noneFoundMessage } = useTexts('claims');
  const { clearAll } = useFilterWords();
  const { navigate } = useModule<typeof layouts.frog>();
  // The text with which the page was opened, in full. `data` comes before the search text.
  const first = data ?? searchText;
  // `data` is searched for unchanged, but a search text is shortened: 'Summary of Benefits (PPO)'
  // becomes 'Summary of Benefits', and longer names are cut after 23 characters.
  const name = data ?? shortened(searchText);
  const { view, show, showAll, isNarrowed, kinds, list } = useDocumentList({
    language: useLanguage() === 'es' ? 'Spanish' : 'English',
    search: name,
  });
  // The field shows the full name although the shortened one is searched for. If the kept view has
  // another search, the field shows that one.
  const [typed, setTyped] = useState(view.search === name ? first : view.search);
  const written = typed.trim();
  // An empty field is allowed and searches for everything. 'ab' is too short, and ' abc ' is long
  // enough. While the text is too short, switching the language keeps the previous search.
  const isTooShort = written !== '' && written.length < SHORTEST;
  // As long as the field still holds the original name, its short form is searched for. Once the
  // member edits it, the text counts as written.
  const search = written === first ? name : written;

  const tellTooShort = () =>
    showAlert({ title: texts.DocumentsForms, message: texts.searchTooShort, dismissable: false });
  // The field has its own state, so it must be emptied along with the filters. The language stays
  // as it is.
  const clear = () => {
    setTyped('');
    showAll();
  };
  return (
    <>
      <AppHeader title="formsDocuments" />
      <Screen>
        <DocumentSearch
          placeholder={texts.search}
          kinds={kinds}
          kind={view.kind}
          onKind={kind => {
            count('select', 'sorting document type');
            // Stops before the view changes, so neither the new kind nor the short text is
            // applied. The attempt has been counted by then, but not as an applied filter.
            if (isTooShort) return tellTooShort();
            count('documents and forms', 'Apply filter');
            show({ kind, search });
          }}
          value={typed}
          onChangeText={text => {
            count('searching', 'documents and forms');
            setTyped(text);
          }}
          shortest={SHORTEST}
          onTooShort={tellTooShort}
          onClear={() => {
            count('documents and forms', 'clear search input');
            // Removes only the search, while the chosen kind stays.
            show({ search: '' });
          }}
          onSearch={() => {
            count('documents and forms', 'clicked search results based on entered input');
            // Doesn't check the length here, because DocumentSearch is given the shortest length
            // and what to do below it.
            show({ search });
          }}
        />
        <ToggleButton
          items={LANGUAGES}
          selected={view.language}
          onSelect={language => show({ language, search: isTooShort ? view.search : search })}
        />
        {isNarrowed ? <TextLink title={clearAll} onPress={clear} /> : null}
        <EntryList
          list={list}
          entries={list.answer?.data}
          total={list.answer?.totalNoOfRecords}
          empty={{
            title: texts.noDocuments,
            message: isNarrowed ? noneFoundMessage : texts.noDocumentsText,
          }}
          onOpen={entry => navigate('documentsAndFormsDetail', { data: entry })}
        />
        {/* The list's length isn't known before. */}
        {list.state === 'loading' ? null : (
          <RowCard>
            <LinkRow title={texts.byMail} onPress={() => navigate('evidenceOfCoverage')} />
          </RowCard>
        )}
      </Screen>
    </>
  );
}
