import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { PressableLink } from '@/components/buttons/PressableLink';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { isPastDue, leftToPay, paidBy } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { PlanDetail } from '@/services/member/payments';
import { buildPlanNameTitle } from '../rules/confirmation';
import { replaceDynamicValues } from '../rules/texts';
import { getScheduledPayments } from '../selectors';

interface ContractCardProps {
  plan: PlanDetail;
  hasAmounts: boolean;
  onPress: () => void;
}

/** A plan in the list, with the amount due. If an employer pays for it, it can't be selected. */
export function ContractCard({ plan, hasAmounts, onPress }: ContractCardProps) {
  const texts = useTexts('payments');
  const { invoiceDueDt, billAssocCode } = plan;
  const payer = paidBy(plan);
  const dueOn = formatDate(invoiceDueDt, 'dayOfYear', { language: useLanguage() });
  const due = isPastDue(plan) ? texts.premiumWasDueOn : texts.premiumDueOn;
  const amount = formatMoney(leftToPay(plan, useSelector(getScheduledPayments)));
  const content = (
    <Card style={styles.card}>
      <AppText variant="bodyBold">{buildPlanNameTitle(plan)}</AppText>
      {payer ? <AppText variant="note">{texts[payer]}</AppText> : null}
      {dueOn ? <AppText variant="note">{replaceDynamicValues(due, { date: dueOn })}</AppText> : null}
      {hasAmounts && isPastDue(plan) ? (
        <StateMark is="wrong" icon={TriangleAlert}>
          {replaceDynamicValues(texts.pastDue, { amount })}
        </StateMark>
      ) : null}
      {hasAmounts ? (
        <AppText variant="bodyBold">{replaceDynamicValues(texts.amountDue, { amount })}</AppText>
      ) : null}
    </Card>
  );
  return billAssocCode ? content : <PressableLink onPress={onPress}>{content}</PressableLink>;
}

const styles = StyleSheet.create({
  card: { gap: 6 },
});
