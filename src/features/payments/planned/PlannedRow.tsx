/*
 * Draws one scheduled payment as a row: date, plan and payment method on the left, amount on the
 * right, an autopay badge when `apoIndicator` is 'Y', and a line of small link buttons. The amount
 * and date are formatted once here, then used for the row, for the button labels and for the
 * questions that `usePlannedActions` asks. That hook decides which buttons fit the payment, and
 * the row only decides whether to show them.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import type { Changing } from '@/components/form/useChange';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import type { PlanDetail } from '@/services/member/payments';
import { Badge } from '../Badge';
import { buildPlanNameTitle } from '../rules/confirmation';
import { getMayPay } from '../selectors';
import { usePlannedActions } from './usePlannedActions';

interface PlannedRowProps {
  schedule: ScheduledPayment;
  /**
   * Without a plan the row still renders, but it has no plan name and an autopay payment can't
   * offer to turn autopay off.
   */
  plan?: PlanDetail;
  changing: Changing;
}

/** A scheduled payment with its actions. */
export function PlannedRow({ schedule, plan, changing }: PlannedRowProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { amountToPay, nextScheduledDate, lastFour, apoIndicator } = schedule;
  const amount = formatMoney(amountToPay) ?? '';
  const date = formatDate(nextScheduledDate, 'long', { language }) ?? '';
  const actions = usePlannedActions({ schedule, plan, changing, amount, date });
  // Checked when the buttons are drawn, not before `usePlannedActions`, because hooks have to run
  // on every render. A member who may not pay sees the row without buttons.
  const mayPay = useSelector(getMayPay);
  // Empty when there are no last four digits, so that `filter(Boolean)` drops it and no stray
  // separator is left. With no plan and `lastFour` 1234, the line is just the text followed by
  // 1234.
  const from = lastFour ? `${texts.schedulePaymentEndingIn} ${lastFour}` : '';
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.what}>
          <AppText variant="bodyBold">{date}</AppText>
          <AppText variant="note">
            {[plan && buildPlanNameTitle(plan), from].filter(Boolean).join(' · ')}
          </AppText>
        </View>
        <AppText variant="amount">{amount}</AppText>
      </View>
      {apoIndicator === 'Y' ? <Badge of="autopayOnBadge" /> : null}
      <View style={styles.line}>
        {(mayPay ? actions : []).map(({ title, onPress }) => (
          <AppButton
            key={title}
            kind="smallLink"
            title={title}
            label={`${title}, ${amount}, ${date}`}
            onPress={onPress}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 12, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 20 },
  what: { flexShrink: 1 },
});
