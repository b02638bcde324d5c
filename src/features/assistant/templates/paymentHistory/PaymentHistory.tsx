import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { ChatPaymentRecord } from '@/services/chat/templates';
import type { ChatPaymentTexts } from '@/texts/assistantPayments';
import { colors } from '@/themes/colors';
import { useChatText } from '../../conversation/chatTexts';
import type { TemplateProps } from '../Template';

const MOST = 5;

type Row = readonly [label: string, value: string | null | undefined];

/** What has no value has no row; an empty value keeps its own. The first amount shows only once some of it came back. */
function rowsOf(payment: ChatPaymentRecord, text: (key: keyof ChatPaymentTexts) => string): Row[] {
  const { pymtReceivedDt, confirmationNumber, paymentAmount, amountRefunded, paymentStatus } = payment;
  return [
    [text('pymtReceivedDt'), pymtReceivedDt?.split(' ')[0]],
    [text('confirmationNumber'), confirmationNumber],
    [text(amountRefunded ? 'originalPaymentAmount' : 'paymentAmount'), paymentAmount],
    [text('amountRefunded'), amountRefunded],
    [text('paymentStatus'), paymentStatus],
  ];
}

/** Past payments, as the assistant wrote them down. */
export default function PaymentHistory({ message }: TemplateProps<'paymentHistory'>) {
  const text = useChatText();
  const { data, maxDisplay } = message.metaInfo ?? {};
  const payments = (data ?? []).slice(0, (maxDisplay ?? MOST) + 1);
  return (
    <View style={styles.table}>
      <AppText variant="bodyBold">{text('paymentHistoryTableHeader')}</AppText>
      {payments.map((payment, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: payments may lack their numbers, and never move
        <View key={position} style={styles.payment}>
          {payment.text ? <AppText variant="bodyBold">{payment.text}</AppText> : null}
          {rowsOf(payment, text).map(([label, value]) =>
            typeof value === 'string' ? (
              <View key={label} accessible style={styles.row}>
                <AppText variant="note">{label}</AppText>
                <AppText>{value || ' '}</AppText>
              </View>
            ) : null,
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    gap: 10,
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderQuadiary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  payment: { gap: 4, paddingTop: 10, borderTopWidth: 1, borderTopColor: colors.borderPrimary },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 15 },
});
