import { useSelector } from 'react-redux';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { documentCalls, documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';
import { BillingStatements } from './BillingStatements';
import { DocumentList } from './DocumentList';
import { Estimates } from './Estimates';
import { Forms } from './Forms';

const TABS = {
  billingStatements: { text: 'billingStatementsTab', List: BillingStatements },
  documents: { text: 'documentsTab', List: DocumentList, event: 'DOCUMENTS' },
  forms: { text: 'formsTab', List: Forms, event: 'FORMS' },
  estimates: { text: 'estimatesTab', List: Estimates, event: 'ESTIMATES' },
} as const;

export type DocumentTab = keyof typeof TABS;

/** Every paper of the plan in one place. Bills and estimates are there for who may see them. */
export default function DocumentsAndForms({ tab }: { tab?: DocumentTab }) {
  const texts = useTexts('documentAndForms');
  const tell = useDocumentEvent();
  const { isDentalOnly } = useSelector(getMemberContractPlanName);
  const [chosen, setChosen] = useKeptState<DocumentTab>(
    'tab',
    tab && tab in TABS ? tab : isDentalOnly ? 'forms' : 'documents',
  );
  const rules = useAnswer(documents, documentCalls.getInit, {}).answer?.rules;
  const isShown: Record<DocumentTab, boolean> = {
    billingStatements: rules?.billingStatements === 'edit',
    documents: true,
    forms: true,
    estimates: rules?.estimates === 'edit',
  };
  const keys = (Object.keys(TABS) as DocumentTab[]).filter(key => isShown[key]);
  const selected = isShown[chosen] ? chosen : 'documents';
  const { List } = TABS[selected];
  return (
    <>
      <AppHeader title="documentsAndForms" />
      <Screen>
        <Tabs
          items={keys.map(key => ({ key, title: texts[TABS[key].text] }))}
          selected={selected}
          onSelect={key => {
            const next = TABS[key];
            if ('event' in next) tell(next.event);
            setChosen(key);
          }}
        />
        <List />
      </Screen>
    </>
  );
}
