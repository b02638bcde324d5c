import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { RadioButtons } from '@/components/form/RadioButtons';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { BalanceCard } from '../BalanceCard';
import { Checking } from '../paying/Checking';
import { Review } from '../paying/Review';
import { buildMethodName } from '../rules/methods';
import { buildPlanNameTitle } from '../rules/receipt';
import type { layouts } from '../screens';
import { useQuickPay } from './useQuickPay';

interface QuickPayProps {
  plan: PlanDetail;
  chosenId?: string;
}

/** The review of a payment that only lacks its card or account. */
export function QuickPay({ plan, chosenId }: QuickPayProps) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const { order, stage, look, choices, method, choose, isMissing, ...paying } = useQuickPay(plan, chosenId);
  const { contractId } = plan;
  if (stage === 'unknown') return <Checking lines={order.lines} onCheck={look} />;
  return (
    <Review {...order} {...paying} stage={stage}>
      <BalanceCard
        descriptionText={buildPlanNameTitle(plan) || texts.premiumOpen}
        amount={formatMoney(plan.planAmountDue) ?? ''}
      />
      {choices.length ? (
        <RadioButtons
          title={texts.methodQuestion}
          options={choices.map(choice => ({
            value: choice.paymentMethodId,
            label: buildMethodName(choice, texts),
          }))}
          selected={method?.paymentMethodId}
          onSelect={choose}
          error={isMissing ? texts.methodRequired : undefined}
        />
      ) : (
        <MessageBanner level={isMissing ? 'error' : 'info'}>{texts.noMethods}</MessageBanner>
      )}
      <AppButton
        kind="link"
        title={texts.addMethod}
        onPress={() => navigate('AddPaymentMethod', { contractId })}
      />
    </Review>
  );
}
