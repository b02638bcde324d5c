import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import { BalanceCard } from '../BalanceCard';
import { nameOfCode } from '../history/codes';
import { buildMethodName } from '../rules/methods';
import type { PaymentOrder } from '../rules/order';
import { replaceDynamicValues } from '../rules/texts';

/** The plans that are paid in advance, with the payment method, amount and period. */
export function PlansAhead({ lines }: PaymentOrder) {
  const texts = useTexts('payments');
  const language = useLanguage();
  return (
    <>
      {lines.map(({ plan, amount, date, method, period }) => (
        <Card key={plan.contractId} style={styles.plan}>
          <AppText variant="bodyBold">{nameOfCode(plan.products?.[0]?.productType, texts)}</AppText>
          <AppText>{plan.products?.[0]?.planNm}</AppText>
          <Label title={texts.payFrom} value={buildMethodName(method, texts)} />
          <Label title={texts.youPay} value={formatMoney(amount)} variant="amount" />
          <View style={styles.period}>
            <AppText variant="smallBold">{period}</AppText>
          </View>
          <AppText variant="note">
            {replaceDynamicValues(texts.paidOnSubmission, { date: formatDate(date, 'long', { language }) })}
          </AppText>
        </Card>
      ))}
      <BalanceCard descriptionText={texts.totalAhead} amount={formatMoney(totalOf(lines)) ?? ''} />
    </>
  );
}

const styles = StyleSheet.create({
  plan: { gap: 8 },
  period: { alignSelf: 'flex-start', padding: 8, backgroundColor: colors.cardTertiaryBackgroundColor },
});
