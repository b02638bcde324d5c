import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { member } from '@/member/plan/olderMember';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { StillChecked } from '../processing/StillChecked';
import { useUnsettled } from '../processing/useUnsettled';
import { payment } from '../state';
import { useBalance } from '../useBalance';
import AutoPayCX from './AutoPayCX';
import { ContractCard } from './ContractCard';
import { PayRightAway } from './PayRightAway';
import { type ChoiceOfPlan, useOpenContract } from './useOpenContract';

const { changeHealthPayments, changePayHealth, getApoRequest } = payment.actions;

/** Chooses the plan for a payment or for autopay. */
export default function PaymentsMultiContract({ isFor = 'payment' }: { isFor?: ChoiceOfPlan }) {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const contractId = useSelector((root: object) => member.read(root).defaultContract?.contractID) ?? '';
  const { state, plans, retry } = useBalance();
  const unsettled = useUnsettled(plans);
  const openContract = useOpenContract(isFor);
  useEffect(() => {
    dispatch(changeHealthPayments(null));
    dispatch(changePayHealth(false));
    dispatch(getApoRequest({ contractId }));
  }, [dispatch, contractId]);
  const isForAutopay = isFor === 'autopay';
  // With only one plan, there is nothing to choose. This may only become known here.
  if (isForAutopay && plans.length === 1) return <AutoPayCX />;
  const billed = totalOf(plans.map(({ invoiceAmtDue = 0 }) => ({ amount: invoiceAmtDue })));
  return (
    <>
      <AppHeader text={isForAutopay ? texts.autopay : texts.payments} hideMenu />
      <Screen>
        <AppText variant="title">{texts.chooseAPlan}</AppText>
        <PageState state={listState(state, plans)} message={texts.noPaymentsDue} onRetry={retry}>
          <Columns>
            {plans.map((plan, srcIndex) => (
              <ContractCard
                key={plan.contractId}
                plan={plan}
                hasAmounts={!isForAutopay}
                onPress={() => openContract(plan, srcIndex)}
              />
            ))}
          </Columns>
          {plans.length > 1 && !isForAutopay ? (
            <Label inLine title={texts.billedTogether} value={formatMoney(billed)} variant="bodyBold" />
          ) : null}
          {unsettled.length ? <StillChecked /> : null}
          {isForAutopay ? null : (
            <PayRightAway
              plans={plans.filter(plan => !unsettled.includes(plan.contractId))}
              contractId={contractId}
            />
          )}
        </PageState>
        {plans.some(({ billAssocCode }) => billAssocCode) ? (
          <AppText variant="note">{texts.listbillMessage}</AppText>
        ) : null}
      </Screen>
    </>
  );
}
