/*
 * Shows a page with tabs above one of four document lists, and works out which tabs this member
 * may see. The rights come from the back end, so the tabs that depend on them stay hidden until an
 * answer allows them. The chosen tab is kept as the member's wish, while the selected one is
 * derived from it at each render. A wish that isn't allowed yet therefore falls back to the
 * documents without being lost.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { MissingNotice } from '@/components/page/MissingNotice';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { touchSize } from '@/themes/metrics';
import { documentCalls, documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';
import { BillingStatements } from './BillingStatements';
import { DocumentList } from './DocumentList';
import { Estimates } from './Estimates';
import { Forms } from './Forms';
import { useFreshEstimates } from './useFreshEstimates';

/**
 * The order of the keys is the order of the tabs. An entry without an event, such as the bills, is
 * chosen without being reported.
 */
const TABS = {
  billingStatements: { text: 'billingStatementsTab', List: BillingStatements },
  documents: { text: 'documentsTab', List: DocumentList, event: 'DOCUMENTS' },
  forms: { text: 'formsTab', List: Forms, event: 'FORMS' },
  estimates: { text: 'estimatesTab', List: Estimates, event: 'ESTIMATES' },
} as const;

export type DocumentTab = keyof typeof TABS;

interface DocumentsAndFormsProps {
  tab?: DocumentTab;
  /** The name of a document to search for. */
  searchText?: string;
}

/** All of the plan's documents. Bills and estimates are only shown to people with the right to see them. */
export default function DocumentsAndForms({ tab, searchText }: DocumentsAndFormsProps) {
  const texts = useTexts('documentAndForms');
  const tell = useDocumentEvent();
  const askEstimates = useFreshEstimates();
  const { isDentalOnly } = useSelector(getMemberContractPlanName);
  // A requested tab counts only if the table knows it. Otherwise members with only a dental plan
  // start on the forms, and others on the documents.
  const [chosen, setChosen] = useKeptState<DocumentTab>(
    'tab',
    tab && tab in TABS ? tab : isDentalOnly ? 'forms' : 'documents',
  );
  const { answer, retry, ...init } = useAnswer(documents, documentCalls.getInit, {});
  const state = partState(init.state, answer?.rules);
  // Nothing but the exact value 'edit' opens the bills or the estimates. A missing answer or a
  // missing rule hides them, so a failed request does too.
  const isShown: Record<DocumentTab, boolean> = {
    billingStatements: answer?.rules?.billingStatements === 'edit',
    documents: true,
    forms: true,
    estimates: answer?.rules?.estimates === 'edit',
  };
  const keys = (Object.keys(TABS) as DocumentTab[]).filter(key => isShown[key]);
  // If 'estimates' was chosen and the rules aren't there yet, this gives 'documents'. Once they
  // arrive with 'edit', it gives 'estimates' without another press.
  const selected = isShown[chosen] ? chosen : 'documents';
  // The wider type lets every list be given the search text, including those that take no props.
  const { List }: { List: ComponentType<{ search?: string }> } = TABS[selected];
  const select = (key: DocumentTab) => {
    const next = TABS[key];
    if ('event' in next) tell(next.event);
    if (key === 'estimates') askEstimates();
    setChosen(key);
  };
  return (
    <>
      <AppHeader title="documentsAndForms" />
      <Screen>
        <View style={styles.tabs}>
          {state === 'loading' ? null : (
            <Tabs
              items={keys.map(key => ({ key, title: texts[TABS[key].text] }))}
              selected={selected}
              onSelect={select}
            />
          )}
        </View>
        {state === 'failed' && selected === chosen ? (
          <MissingNotice askAgain={retry}>{texts.rightsMissing}</MissingNotice>
        ) : null}
        {/* While the rights are loading, members who came for their bills shouldn't see another list instead. */}
        <PageState state={selected === chosen ? 'shown' : state} onRetry={retry}>
          <List search={searchText} />
        </PageState>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  /** Reserves space for the tabs, so that nothing moves when they appear. */
  tabs: { minHeight: touchSize },
});
