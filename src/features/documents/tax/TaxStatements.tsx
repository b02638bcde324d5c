import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { documentCalls, documents } from '../state';
import { useDocumentEvent } from '../useDocumentEvent';
import { Consent } from './Consent';
import { MailedCopy } from './MailedCopy';
import { TaxForms } from './TaxForms';

/** Whoever bought their plan on the marketplace gets the form there. */
function MarketplacePage() {
  const texts = useTexts('taxStatements');
  const tell = useDocumentEvent('TAX_DOCUMENTS');
  const leave = () => {
    tell('Go to the Marketplace');
    NavigationService.open('webView', { responseURL: texts.iu65pageButtonLabelLink });
  };
  return (
    <>
      <AppText variant="title">{texts.iu65pageTitle}</AppText>
      <AppText>{texts.iu65pageSubTitle}</AppText>
      <AppText>{texts.iu65pageDescriptionOne}</AppText>
      <AppButton title={texts.iu65pageButtonLabel} onPress={leave} />
    </>
  );
}

/** What the forms are for, on a page of somebody else. */
function Tip() {
  const texts = useTexts('taxStatements');
  const tell = useDocumentEvent('TAX_DOCUMENTS');
  const [isLeaving, setLeaving] = useState(false);
  const accept = () => {
    tell('ACCEPT');
    NavigationService.open('webView', { responseURL: texts.taxStatementURL });
  };
  return (
    <RowCard>
      <LinkRow
        title={texts.taxStatementLinkText}
        note={texts.statementTipInfo}
        onPress={() => {
          tell('TAX STATEMENTS QUICK TIP');
          setLeaving(true);
        }}
      />
      {isLeaving ? <LinkOutTerms onAccept={accept} onClose={() => setLeaving(false)} /> : null}
    </RowCard>
  );
}

function OwnForms() {
  const texts = useTexts('taxStatements');
  const statements = useAnswer(documents, documentCalls.getAllTaxStatements, {});
  const optIns = useAnswer(myAccount, myAccount.calls.getOptIn, {});
  const forms = statements.answer?.data ?? [];
  const consents = optIns.answer?.data;
  const hasConsented = Boolean(consents?.find(({ type }) => type.toLowerCase() === 'mec')?.optIn);
  const formsState = listState(statements.state, statements.answer?.data);
  const consentState = optIns.state === 'shown' && !consents ? 'failed' : optIns.state;
  return (
    <>
      <AppText>{texts.intro}</AppText>
      <PageState
        state={formsState === 'shown' ? consentState : formsState}
        message={texts.emptyForms}
        onRetry={formsState === 'shown' ? optIns.retry : statements.retry}
      >
        {hasConsented ? <TaxForms forms={forms} /> : null}
        <Consent hasConsented={hasConsented} onChanged={optIns.retry} />
        <MailedCopy form={forms.at(-1)} />
      </PageState>
      <Tip />
    </>
  );
}

/** The forms that show the tax office that the member had coverage. */
export default function TaxStatements() {
  const { taxStatementsTitle } = useTexts('taxStatements');
  const { isACA, isOnExchange, isGroup } = useSelector(getMemberContractPlanName);
  return (
    <>
      <AppHeader text={taxStatementsTitle} />
      <Screen>{isACA && isOnExchange && !isGroup ? <MarketplacePage /> : <OwnForms />}</Screen>
    </>
  );
}
