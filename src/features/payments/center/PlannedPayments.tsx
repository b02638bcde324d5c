import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { ScheduledPayment } from '@/services/member/paymentHistory';
import { ask } from '@/slices/flowMiddleware';
import { replaceDynamicValues } from '../rules/texts';
import type { layouts } from '../screens';
import { getPlanDetail, getScheduledPayments } from '../selectors';
import { SchedulePaymentHistory } from '../state';

const { deletePaymentScheduleRequest } = SchedulePaymentHistory.actions;

/** What the member has planned. Autopay's own payments stand with their plan. */
export function PlannedPayments() {
  const texts = useTexts('payments');
  const { back } = useTexts('general');
  const language = useLanguage();
  const store = useStore<object>();
  const { navigate } = useModule<typeof layouts.digital>();
  const [hasFailed, setFailed] = useState(false);
  const planned = useSelector(getScheduledPayments)?.filter(({ apoIndicator }) => apoIndicator === 'N') ?? [];
  if (!planned.length) return null;

  const cancel = async ({ paymentScheduleId, contractId }: ScheduledPayment) => {
    const { accountConfigId, publishableKey } = getPlanDetail(store.getState(), contractId) ?? {};
    const removal = { paymentScheduleId, contractId, accountConfigId, publishableKey };
    const { ended } = await ask(store, deletePaymentScheduleRequest(removal));
    setFailed(ended === 'failed');
  };
  return (
    <View style={styles.part}>
      <AppText variant="heading">{texts.plannedPayments}</AppText>
      {hasFailed ? <MessageBanner level="error">{texts.plannedNotCanceled}</MessageBanner> : null}
      <RowCard>
        {planned.map(schedule => {
          const { paymentScheduleId, contractId = '', amountToPay, nextScheduledDate } = schedule;
          const amount = formatMoney(amountToPay);
          const date = formatDate(nextScheduledDate, 'long', { language }) ?? '';
          const askToCancel = () =>
            showAlert({
              message: replaceDynamicValues(texts.cancelPlannedQuestion, { amount, date }),
              buttons: [
                { title: back, cancels: true },
                { title: texts.cancelPlanned, onPress: () => void cancel(schedule) },
              ],
            });
          return (
            <View key={paymentScheduleId} style={styles.row}>
              <View style={styles.line}>
                <AppText variant="bodyBold">{date}</AppText>
                <AppText variant="bodyBold">{amount}</AppText>
              </View>
              <View style={styles.line}>
                <AppButton
                  kind="smallLink"
                  title={texts.changePlanned}
                  label={`${texts.changePlanned}, ${amount}, ${date}`}
                  onPress={() =>
                    navigate('makeaPayment', { contractId, source: 'scheduleaPayment', paymentScheduleId })
                  }
                />
                <AppButton
                  kind="smallLink"
                  title={texts.cancelPlanned}
                  label={`${texts.cancelPlanned}, ${amount}, ${date}`}
                  onPress={askToCancel}
                />
              </View>
            </View>
          );
        })}
      </RowCard>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 10, marginTop: 10 },
  row: { paddingTop: 12 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
