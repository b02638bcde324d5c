import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { colors } from '@/themes/colors';
import { BalanceCard } from '../BalanceCard';
import { invoiceHistoryCalls } from '../calls/historyCalls';
import { nameOfCode } from '../history/codes';
import { monthsOf } from '../rules/confirmation';
import { buildMethodName } from '../rules/methods';
import type { OrderLine, PaymentOrder } from '../rules/order';
import { monthsAhead } from '../rules/payAhead';
import { replaceDynamicValues } from '../rules/texts';
import { getPayments } from '../selectors';
import { InvoiceHistory } from '../state';

const HELD = { takesHeld: true };

/** The plans that are paid in advance, with the payment method, amount and period. */
export function PlansAhead({ lines, email }: PaymentOrder) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { answer: bills } = useAnswer(InvoiceHistory, invoiceHistoryCalls.invoiceHistory, {}, HELD);
  const payments = useSelector(getPayments);
  const periodOf = ({ plan, months = 0, period }: OrderLine) =>
    bills && payments
      ? [period, monthsOf(monthsAhead(plan, months, bills, payments), language)].filter(Boolean).join(': ')
      : period;
  return (
    <>
      {lines.map(line => {
        const { plan, amount, date, method } = line;
        return (
          <Card key={plan.contractId} style={styles.plan}>
            <AppText variant="bodyBold">{nameOfCode(plan.products?.[0]?.productType, texts)}</AppText>
            <AppText>{plan.products?.[0]?.planNm}</AppText>
            <Label title={texts.payFrom} value={buildMethodName(method, texts)} />
            <Label title={texts.youPay} value={formatMoney(amount)} variant="amount" />
            <View style={styles.period}>
              <AppText variant="smallBold">{periodOf(line)}</AppText>
            </View>
            <AppText variant="note">
              {replaceDynamicValues(texts.paidOnSubmission, { date: formatDate(date, 'long', { language }) })}
            </AppText>
          </Card>
        );
      })}
      {email ? <Label title={texts.receiptTo} value={email} /> : null}
      <BalanceCard descriptionText={texts.totalAhead} amount={formatMoney(totalOf(lines)) ?? ''} />
    </>
  );
}

const styles = StyleSheet.create({
  plan: { gap: 8 },
  period: { alignSelf: 'flex-start', padding: 8, backgroundColor: colors.cardTertiaryBackgroundColor },
});
