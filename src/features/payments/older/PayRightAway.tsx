import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { AppText } from '@/components/text/AppText';
import { isOwed } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { buildPlanNameTitle } from '../rules/confirmation';
import type { layouts } from '../screens';
import { getPaymentStop } from '../selectors';

interface PayRightAwayProps {
  plans: readonly PlanDetail[];
  /** The contract of the open plan. */
  contractId: string;
}

/**
 * Opens the payment directly. Pays for the open plan if something is due for it, otherwise for the first plan with a
 * bill.
 */
export function PayRightAway({ plans, contractId }: PayRightAwayProps) {
  const texts = useTexts('payments');
  const { ok } = useTexts('general');
  const { navigate } = useModule<typeof layouts.legacy>();
  const { getState } = useStore<object>();
  const due = plans.filter(isOwed);
  const plan = due.find(({ contractId: own }) => own === contractId) ?? due[0];
  if (!plan) return null;
  const place = { contractId: plan.contractId };
  const unlessStopped = (go: () => void) => () => {
    const stop = getPaymentStop(getState(), plan);
    if (!stop) return go();
    showAlert({ title: texts.payments, message: texts[stop], buttons: [{ title: ok }] });
  };
  return (
    <Card style={{ gap: 8 }}>
      <AppText variant="bodyBold">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      <AppButton
        title={texts.chooseHowToPay}
        onPress={unlessStopped(() => navigate('PaymentsQuickPay', place))}
      />
      <AppButton
        kind="outlined"
        title={texts.payAnotherAmount}
        onPress={unlessStopped(() => navigate('PaymentsCustomize', { source: 'today', ...place }))}
      />
      <AppButton
        kind="link"
        title={texts.planPayments}
        onPress={unlessStopped(() => navigate('PaymentsCustomize', { source: 'schedule', ...place }))}
      />
    </Card>
  );
}
