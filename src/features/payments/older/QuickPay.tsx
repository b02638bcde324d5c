import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { BalanceCard } from '../BalanceCard';
import { MethodChoice } from '../methods/MethodChoice';
import { Checking } from '../paying/Checking';
import { Review } from '../paying/Review';
import { buildPlanNameTitle } from '../rules/confirmation';
import type { layouts } from '../screens';
import { useQuickPay } from './useQuickPay';

interface QuickPayProps {
  plan: PlanDetail;
  chosenId?: string;
}

/** The review of a payment in which only the card or account is missing. */
export function QuickPay({ plan, chosenId }: QuickPayProps) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const { order, stage, look, choices, method, choose, isMissing, ...paying } = useQuickPay(plan, chosenId);
  const { contractId } = plan;
  if (stage === 'unknown' || stage === 'notFound')
    return (
      <Checking
        lines={order.lines}
        onCheck={look}
        onSendAgain={stage === 'notFound' && method ? paying.submit : undefined}
      />
    );
  return (
    <Review {...order} {...paying} stage={stage}>
      <BalanceCard
        descriptionText={buildPlanNameTitle(plan) || texts.premiumOpen}
        amount={formatMoney(totalOf(order.lines)) ?? ''}
      />
      <MethodChoice
        methods={choices}
        selected={method?.paymentMethodId}
        onSelect={choose}
        onAdd={() => navigate('AddPaymentMethod', { contractId })}
        error={isMissing ? texts.methodRequired : undefined}
      />
    </Review>
  );
}
