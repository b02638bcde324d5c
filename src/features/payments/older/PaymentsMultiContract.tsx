import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { payerOf } from '../rules/due';
import { buildPlanNameTitle } from '../rules/receipt';
import type { layouts } from '../screens';
import { useBalance } from '../useBalance';

/** Which plan the member wants to pay, or to have paid by itself. */
export default function PaymentsMultiContract({ isForAutopay = false }) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const { state, plans, retry } = useBalance();
  const target = isForAutopay ? 'AutoPayCX' : 'PaymentsDashboard';
  return (
    <>
      <AppHeader text={isForAutopay ? texts.autopay : texts.payments} hideMenu />
      <Screen>
        <AppText variant="title">{texts.chooseAPlan}</AppText>
        <PageState
          state={state === 'shown' && !plans.length ? 'empty' : state}
          message={texts.noPaymentsDue}
          onRetry={retry}
        >
          <RowCard>
            {plans.map((plan, srcIndex) => {
              const payer = payerOf(plan);
              const name = buildPlanNameTitle(plan) || texts.premiumOpen;
              return payer ? (
                <AppText key={plan.contractId} style={{ paddingVertical: 12 }}>
                  {`${name}. ${texts[payer]}`}
                </AppText>
              ) : (
                <LinkRow
                  key={plan.contractId}
                  title={name}
                  note={formatMoney(plan.planAmountDue)}
                  onPress={() => navigate(target, { srcIndex, contractId: plan.contractId })}
                />
              );
            })}
          </RowCard>
        </PageState>
        {plans.some(({ billAssocCode }) => billAssocCode) ? (
          <AppText variant="note">{texts.listbillMessage}</AppText>
        ) : null}
      </Screen>
    </>
  );
}
