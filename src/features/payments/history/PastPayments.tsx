/*
 * Shows the three latest payments in short rows, with a link to the full history. The answer is
 * sorted and cut before anything is drawn, so the page state depends on the same short list as the
 * rows. A press on a row hands the whole record to useOpenPayment, and the link above switches the
 * payment center to its history view.
 */
import { StyleSheet, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useRoomFor } from '@/components/text/useRoomFor';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { paymentHistoryCalls } from '../calls/historyCalls';
import { buildMethodName } from '../rules/methods';
import type { layouts } from '../screens';
import { PaymentHistory } from '../state';
import { useReport } from '../useReport';
import { nameOfCode } from './codes';
import { entriesIn } from './periods';
import { useOpenPayment } from './useOpenPayment';

/** The latest payments, with links to their confirmations. */
export function PastPayments() {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport('PAYMENT_CENTER');
  const openPayment = useOpenPayment();
  const room = useRoomFor(140);
  // The same slice and call with the same empty request as in PaymentsHistoryPayments, so both
  // show the same payments.
  const { state, answer, retry } = useAnswer(PaymentHistory, paymentHistoryCalls.paymentHistory, {});
  // Sorting has to come before the cut, since the answer may be in any order. Payments of 5
  // January, 2 March, 9 February and 1 January leave March, February and 5 January. One without a
  // date sorts as time 0, so it appears only if fewer than three recent ones exist. Changing the
  // three means changing the height of `awaited` as well.
  const payments = entriesIn(answer ?? [], 'allDates', ({ paymentDate }) => paymentDate).slice(0, 3);
  // The history is a view of the payment center and not a screen of its own here, hence the
  // `value`.
  const seeAll = () => {
    report('VIEW_PAYMENT_HISTORY', texts.seeAllPayments);
    navigate('paymentCenter', { value: 'paymentHistory' });
  };
  return (
    <View style={styles.part}>
      <SectionHeading
        title={texts.PaymentHistoryTab}
        link={{
          title: texts.seeAllPayments,
          label: `${texts.seeAllPayments}, ${texts.PaymentHistoryTab}`,
          onPress: seeAll,
        }}
      />
      <PageState
        state={listState(state, payments)}
        shape={
          <View style={styles.awaited}>
            <PageShape />
          </View>
        }
        message={texts.noPayments}
        onRetry={retry}
      >
        <RowCard>
          {payments.map((paid, position) => (
            <PressableLink
              // biome-ignore lint/suspicious/noArrayIndexKey: refused payments have no unique number
              key={position}
              onPress={() => openPayment(paid)}
              style={styles.row}
            >
              <View style={room}>
                <AppText variant="bodyBold">{formatDate(paid.paymentDate, 'long', { language })}</AppText>
                <AppText variant="note">{buildMethodName(paid, texts)}</AppText>
              </View>
              <View style={styles.sum}>
                <AppText variant="bodyBold">{formatMoney(paid.amountPaid)}</AppText>
                <AppText variant="note">{nameOfCode(paid.status, texts)}</AppText>
              </View>
            </PressableLink>
          ))}
        </RowCard>
      </PageState>
    </View>
  );
}

/**
 * A row may wrap, so the sum drops below the date when both don't fit; its automatic margin keeps
 * it at the right edge. `awaited` clips the placeholder to the height of the rows to come.
 */
const styles = StyleSheet.create({
  part: { gap: 10, marginTop: 10 },
  /** The height of three payments. */
  awaited: { height: 208, overflow: 'hidden' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, paddingVertical: 12 },
  sum: { marginLeft: 'auto', alignItems: 'flex-end' },
});
