import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { isCollected, isOwed, paidBy, toReplace, whatToPay } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { StillChecked } from '../processing/StillChecked';
import { getIsPaying, getMayPay, getPlannedFor } from '../selectors';
import { GuestPay } from './GuestPay';
import { PensionLink } from './PensionLink';
import { PremiumState } from './PremiumState';
import { usePremiumActions } from './usePremiumActions';

interface PremiumCardProps {
  plan: PlanDetail;
  /** The outcome of an earlier payment is still unknown. */
  isUnsettled: boolean;
}

/** The premium of one plan, with the actions for it. */
export function PremiumCard({ plan, isUnsettled }: PremiumCardProps) {
  const texts = useTexts('payments');
  const isPaying = useSelector(getIsPaying);
  const planned = useSelector((root: object) => getPlannedFor(root, plan.contractId));
  const actions = usePremiumActions(plan);
  const payer = paidBy(plan);
  const isAllowed = useSelector(getMayPay);
  const mayPay = isOwed(plan) && isAllowed && !isUnsettled;
  const isAutomatic = isCollected(plan);
  const isDue = whatToPay([plan], planned).kind === 'due';
  const replaced = toReplace(plan, planned);
  const pay = isAutomatic || replaced ? texts.payInstead : texts.payNow;
  return (
    <Card style={styles.card}>
      <PremiumState plan={plan} />
      {isUnsettled ? <StillChecked /> : null}
      {mayPay ? (
        <AppButton
          kind={isDue ? 'main' : 'outlined'}
          title={pay}
          busy={isPaying}
          onPress={() => actions.pay(pay, replaced)}
        />
      ) : null}
      {isOwed(plan) && !isAllowed ? <GuestPay /> : null}
      <View style={styles.links}>
        {planned.length && isAllowed ? (
          <AppButton kind="smallLink" startsLeft title={texts.seePlanned} onPress={actions.openPlanned} />
        ) : null}
        {mayPay && isDue ? (
          <AppButton kind="smallLink" title={texts.schedulePayment} onPress={actions.schedule} />
        ) : null}
        {plan.invoiceId ? (
          <AppButton kind="smallLink" title={texts.viewBill} onPress={actions.viewBill} />
        ) : null}
        {payer || !isAllowed ? null : (
          <AppButton kind="smallLink" title={texts.autopaySettings} onPress={actions.openSettings} />
        )}
        {payer === 'paidByPension' ? <PensionLink /> : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  /** The touch areas are higher than the text, so this removes the extra space at the end of the card. */
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginBottom: -12 },
});
