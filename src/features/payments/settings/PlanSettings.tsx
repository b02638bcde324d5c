import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import type { Changing } from '@/components/form/useChange';
import { AppText } from '@/components/text/AppText';
import { paidBy } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { AutopayCard } from '../autopay/AutopayCard';
import { PensionLink } from '../center/PensionLink';
import { buildPlanNameTitle } from '../rules/confirmation';
import type { layouts } from '../screens';
import { getAllMethods, getMayPay } from '../selectors';
import { useReport } from '../useReport';
import { MethodRow } from './MethodRow';

interface PlanSettingsProps {
  plan: PlanDetail;
  changing: Changing;
}

export function PlanSettings({ plan, changing }: PlanSettingsProps) {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport('PAYMENT_SETTINGS');
  const { contractId } = plan;
  const methods = useSelector(getAllMethods)
    .flat()
    .filter(method => method.contractId === contractId);
  const payer = paidBy(plan);
  const mayPay = useSelector(getMayPay);
  const paysHere = mayPay && !payer;
  const addMethod = () => {
    report('ADD_AUTOPAY_PAYMENT_METHOD', texts.addMethod);
    navigate('addPayment', { contractId, source: 'paymentSettings' });
  };
  return (
    <View style={styles.plan}>
      <AppText variant="heading">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      <AutopayCard plan={plan} changing={changing} />
      {payer === 'paidByPension' ? <PensionLink /> : null}
      {/* Members can remove an old card even if somebody else pays now. */}
      {paysHere || (mayPay && methods.length) ? (
        <AppText variant="bodyBold">{texts.savedMethods}</AppText>
      ) : null}
      {mayPay && methods.length ? (
        <RowCard>
          {methods.map(method => (
            <MethodRow key={method.paymentMethodId} plan={plan} method={method} changing={changing} />
          ))}
        </RowCard>
      ) : null}
      {paysHere ? (
        <>
          {methods.length ? null : <AppText variant="note">{texts.noMethods}</AppText>}
          <AppButton kind="outlined" title={texts.addMethod} onPress={addMethod} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  plan: { gap: 10 },
});
