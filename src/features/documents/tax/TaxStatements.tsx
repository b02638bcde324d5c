import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName, getPlanKind } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { documentCalls, documents } from '../state';
import { ConsentNews } from './ConsentNews';
import { ConsentOffer } from './ConsentOffer';
import { MailedCopy } from './MailedCopy';
import { MarketplacePage } from './MarketplacePage';
import { TaxForms } from './TaxForms';
import { Tip } from './Tip';
import { useConsent } from './useConsent';
import { Withdrawal } from './Withdrawal';
import { WithdrawLink } from './WithdrawLink';

function OwnForms() {
  const texts = useTexts('taxStatements');
  const { state, answer, retry } = useAnswer(documents, documentCalls.getAllTaxStatements, {});
  const consent = useConsent();
  const mayDecide = !useSelector(mayOnlyLook);
  const kind = useSelector(getPlanKind);
  const [isWithdrawing, setWithdrawing] = useState(false);
  // Leaves out forms without an id, which can't be loaded, and those without a year, which can't be told apart.
  const forms = (answer?.data ?? []).filter(({ formId, taxYear }) => formId && taxYear);
  const [chosen, choose] = useState<string>();
  const form = forms.find(({ formId }) => formId === chosen) ?? forms.at(-1);
  const formsState = listState(state, answer?.data, forms);
  if (isWithdrawing)
    return (
      <Withdrawal
        onWithdraw={() => {
          setWithdrawing(false);
          void consent.change(false);
        }}
        onKeep={() => setWithdrawing(false)}
      />
    );
  return (
    <>
      {formsState === 'empty' ? null : <AppText>{texts.intro}</AppText>}
      <PageState
        state={formsState === 'shown' ? consent.state : formsState}
        message={texts.emptyForms[kind]}
        onRetry={formsState === 'shown' ? consent.retry : retry}
      >
        <ConsentNews consent={consent} />
        {consent.hasConsented ? (
          <TaxForms forms={forms} chosen={form?.formId} onChoose={choose}>
            {mayDecide ? <WithdrawLink onProceed={() => setWithdrawing(true)} /> : null}
          </TaxForms>
        ) : mayDecide ? (
          <ConsentOffer onConsent={() => consent.change(true)} />
        ) : (
          <AppText>{texts.formsOnPaper}</AppText>
        )}
        {mayDecide ? <MailedCopy form={form} /> : null}
      </PageState>
      <Tip />
    </>
  );
}

/** The forms that prove to the tax office that the member had coverage. */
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
