/*
 * Draws either a single sentence, if the member has nothing to decide here, or a card with the
 * state of autopay and its links. The plan tells whether autopay is on and which method it uses,
 * and the store has the details of that method. Changing it leads to the setup page for the same
 * contract, while turning it off starts from the card itself.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import type { Changing } from '@/components/form/useChange';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { isAutomatic, paidBy } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { Badge } from '../Badge';
import { buildMethodName } from '../rules/methods';
import type { layouts } from '../screens';
import { getMayPay, getMethods } from '../selectors';
import { useTurnOffAutopay } from './useTurnOffAutopay';

interface AutopayCardProps {
  plan: PlanDetail;
  changing: Changing;
}

/**
 * Shows whether autopay is on for a plan, and how it pays, with a link to change it. If somebody else pays the premium,
 * says who.
 */
export function AutopayCard({ plan, changing }: AutopayCardProps) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const turnOff = useTurnOffAutopay('PAYMENT_SETTINGS', changing);
  const { contractId, scheduledAPO } = plan;
  // The plan holds only the id of the method, so the details are looked up among the methods of
  // its contract. Without a match the card leaves out what autopay pays from, but still shows that
  // it is on.
  const method = useSelector((root: object) => getMethods(root, contractId)).find(
    ({ paymentMethodId }) => paymentMethodId === scheduledAPO?.paymentMethodId,
  );
  const isOn = isAutomatic(plan);
  const payer = paidBy(plan);
  const mayPay = useSelector(getMayPay);
  // Stands after the hooks, because React needs them to run in the same order on each render. The
  // payer goes first: a member who may not pay still reads who does, and sees the look-only text
  // only if there is no payer.
  if (payer || !mayPay) return <AppText>{payer ? texts[payer] : texts.lookOnly}</AppText>;
  return (
    <Card style={styles.card}>
      <Badge of={isOn ? 'autopayOnBadge' : 'autopayOffBadge'} />
      {isOn && method ? <Label title={texts.payFrom} value={buildMethodName(method, texts)} /> : null}
      {isOn && scheduledAPO?.receiptEmailAddress ? (
        <Label title={texts.receiptTo} value={scheduledAPO.receiptEmailAddress} />
      ) : null}
      <AppText variant="note">{isOn ? texts.autopayNote : texts.autopayIsOff}</AppText>
      <View style={styles.links}>
        <AppButton
          kind="smallLink"
          title={isOn ? texts.changeAutopay : texts.turnOnAutopay}
          onPress={() => navigate('setupAutopay', { contractId })}
        />
        {isOn ? (
          <AppButton kind="smallLink" title={texts.turnOffAutopay} onPress={() => turnOff(plan)} />
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, paddingBottom: 5 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
});
