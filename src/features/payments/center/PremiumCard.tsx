import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { colors } from '@/themes/colors';
import { isAutomatic } from '../rules/autopay';
import { isOwed, isPastDue } from '../rules/due';
import { buildPlanNameTitle } from '../rules/receipt';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';

interface PremiumCardProps {
  plan: PlanDetail;
  isPaying: boolean;
}

/** What one plan costs now, and who sees to it. */
export function PremiumCard({ plan, isPaying }: PremiumCardProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.digital>();
  const { billAssocCode, paymentType, scheduledAPO, invoiceDueDt, contractId } = plan;
  const isCollected = isAutomatic(plan) && !isPastDue(plan);
  const day = formatDate((isCollected && scheduledAPO?.nextScheduledDate) || invoiceDueDt, 'dayOfYear', {
    language,
  });
  const payer = billAssocCode ? texts.paidByEmployer : paymentType ? texts.paidByPension : null;
  const when = isCollected ? texts.collectedOn : texts.premiumDueOn;
  return (
    <Card style={styles.card}>
      <AppText variant="bodyBold">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      {isOwed(plan) ? (
        <>
          {day ? <AppText variant="note">{replaceDynamicValues(when, { date: day })}</AppText> : null}
          <AppText variant="amount">{formatMoney(plan.planAmountDue)}</AppText>
        </>
      ) : (
        <AppText variant="note">{payer ?? texts.premiumPaid}</AppText>
      )}
      {isAutomatic(plan) ? (
        <AppText variant="smallBold" color={colors.systemPositiveDark}>
          {texts.autopayOn}
        </AppText>
      ) : null}
      {isOwed(plan) ? (
        <AppButton
          kind={isCollected ? 'outlined' : 'main'}
          title={isCollected ? texts.payInstead : texts.payNow}
          busy={isPaying}
          onPress={() => navigate('makeaPayment', { contractId })}
        />
      ) : null}
      {payer ? null : (
        <AppButton
          kind="smallLink"
          title={isAutomatic(plan) ? texts.changeAutopay : texts.turnOnAutopay}
          onPress={() => navigate('setupAutopay', { contractId })}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
