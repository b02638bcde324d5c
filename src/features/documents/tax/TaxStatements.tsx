import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { documentCalls, documents } from '../state';
import { Consent } from './Consent';
import { MailedCopy } from './MailedCopy';
import { MarketplacePage } from './MarketplacePage';
import { TaxForms } from './TaxForms';
import { Tip } from './Tip';

function OwnForms() {
  const texts = useTexts('taxStatements');
  const statements = useAnswer(documents, documentCalls.getAllTaxStatements, {});
  const optIns = useAnswer(myAccount, myAccount.calls.getOptIn, {});
  const forms = statements.answer?.data ?? [];
  const consents = optIns.answer?.data;
  const hasConsented = Boolean(consents?.find(({ type }) => type?.toLowerCase() === 'mec')?.optIn);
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
      <AppHeader text={taxStatementsTitle} hideMenu />
      <Screen>{isACA && isOnExchange && !isGroup ? <MarketplacePage /> : <OwnForms />}</Screen>
    </>
  );
}
