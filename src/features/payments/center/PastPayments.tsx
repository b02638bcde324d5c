import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { paymentHistoryCalls } from '../calls/historyCalls';
import { buildMethodName } from '../rules/methods';
import { PaymentHistory } from '../state';

/** The latest ones first; all of them without `most`. */
export function PastPayments({ most }: { most?: number }) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { state, answer, retry } = useAnswer(PaymentHistory, paymentHistoryCalls.paymentHistory, {});
  const payments = answer?.slice(0, most) ?? [];
  return (
    <View style={styles.part}>
      <AppText variant="heading">{texts.paymentHistory}</AppText>
      <PageState
        state={state === 'shown' && !payments.length ? 'empty' : state}
        message={texts.noPayments}
        onRetry={retry}
      >
        <RowCard>
          {payments.map((paid, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: refused payments have no number of their own
            <View key={position} style={styles.row}>
              <View style={styles.what}>
                <AppText variant="bodyBold">{formatDate(paid.paymentDate, 'long', { language })}</AppText>
                <AppText variant="note">{buildMethodName(paid, texts)}</AppText>
              </View>
              <View style={styles.sum}>
                <AppText variant="bodyBold">{formatMoney(paid.amountPaid)}</AppText>
                <AppText variant="note">
                  {paid.status === 'PENDING' ? texts.beingChecked : texts.paid}
                </AppText>
              </View>
            </View>
          ))}
        </RowCard>
      </PageState>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 10, marginTop: 10 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  what: { flex: 1 },
  sum: { alignItems: 'flex-end' },
});
