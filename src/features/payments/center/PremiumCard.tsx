import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { PlanDetail } from '@/services/member/payments';
import { Badge } from '../Badge';
import { isAutomatic } from '../rules/autopay';
import { isOwed, isPastDue, payerOf } from '../rules/due';
import { buildPlanNameTitle } from '../rules/receipt';
import { replaceDynamicValues } from '../rules/texts';
import { getIsPaying } from '../selectors';
import { PensionLink } from './PensionLink';
import { usePremiumActions } from './usePremiumActions';

interface PremiumCardProps {
  plan: PlanDetail;
  /** Nobody knows yet whether a payment has arrived. */
  isUnsettled: boolean;
}

/** What one plan costs now, who sees to it, and what can be done. */
export function PremiumCard({ plan, isUnsettled }: PremiumCardProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const isPaying = useSelector(getIsPaying);
  const actions = usePremiumActions(plan);
  const { scheduledAPO, invoiceDueDt, invoiceId } = plan;
  const isCollected = isAutomatic(plan) && !isPastDue(plan);
  const date = formatDate((isCollected && scheduledAPO?.nextScheduledDate) || invoiceDueDt, 'dayOfYear', {
    language,
  });
  const payer = payerOf(plan);
  const when = isCollected ? texts.collectedOn : texts.premiumDueOn;
  const mayPay = isOwed(plan) && !isUnsettled;
  const pay = isCollected ? texts.payInstead : texts.payNow;
  return (
    <Card style={styles.card}>
      <AppText variant="bodyBold">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      {isOwed(plan) ? (
        <>
          {date ? <AppText variant="note">{replaceDynamicValues(when, { date })}</AppText> : null}
          <AppText variant="amount">{formatMoney(plan.planAmountDue)}</AppText>
        </>
      ) : (
        <AppText variant="note">{payer ? texts[payer] : texts.premiumPaid}</AppText>
      )}
      {isAutomatic(plan) ? <Badge of="autopayOnBadge" /> : null}
      {isUnsettled ? <MessageBanner level="warning">{texts.stillChecked}</MessageBanner> : null}
      {mayPay ? (
        <AppButton
          kind={isCollected ? 'outlined' : 'main'}
          title={pay}
          busy={isPaying}
          onPress={() => actions.pay(pay)}
        />
      ) : null}
      <View style={styles.links}>
        {mayPay ? (
          <AppButton kind="smallLink" title={texts.schedulePayment} onPress={actions.schedule} />
        ) : null}
        {invoiceId ? <AppButton kind="smallLink" title={texts.viewBill} onPress={actions.viewBill} /> : null}
        {payer ? null : (
          <AppButton kind="smallLink" title={texts.autopaySettings} onPress={actions.openSettings} />
        )}
        {payer === 'paidByPension' ? <PensionLink /> : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
});
