import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useGoToPage } from '@/links/useGoToPage';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { Band } from '../Band';
import { HomePart } from '../HomePart';
import { getBillsToPay, getPremium, getPremiumState } from '../premium';
import { useIsPaymentOpen } from '../useIsPaymentOpen';

export function PremiumDue() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const state = useSelector(getPremiumState);
  const { amount, dueOn, isPastDue, isAutomatic, count } = useSelector(getPremium);
  const goToPage = useGoToPage();
  // Where nothing is due any more, the payment has arrived.
  const isPaymentOpen = useIsPaymentOpen() && amount > 0;
  const [only, second] = useSelector(getBillsToPay);
  const openPayments = (pays?: string) =>
    goToPage({ on: 'link', key: 'Payments', params: { pays }, event: { label: texts.payNow } });
  const [one, several] = isPastDue
    ? [texts.premiumPastDue, texts.premiumsPastDue]
    : [texts.premiumDue, texts.premiumsDue];
  const date = (dueOn && formatDate(dueOn, 'dayOfYear', { language })) ?? '';
  const due = count > 1 ? fill(several, { count, date }) : fill(one, { date });
  const collected = fill(texts.premiumAutopay, { amount: formatMoney(amount) ?? '', date });
  const quiet = amount === 0 ? texts.nothingDue : isAutomatic && date && !isPastDue ? collected : null;
  const note = isPaymentOpen ? texts.premiumChecked : quiet;
  return (
    <View style={styles.room}>
      <HomePart
        state={state}
        missing={texts.missingPremium}
        request={dashboard.actions.accountBalanceRequest}
      >
        {note ? (
          <Card style={styles.note}>
            <AppText>{note}</AppText>
            {isPaymentOpen ? (
              <AppButton
                kind="smallLink"
                title={texts.seePayments}
                onPress={() => openPayments()}
                style={styles.link}
              />
            ) : null}
          </Card>
        ) : (
          <Band
            isOverdue={isPastDue}
            action={{
              title: texts.payNow,
              onPress: () => openPayments(second ? undefined : only?.contractId),
            }}
          >
            {date ? (
              <AppText variant="small" color={colors.labelTertiary}>
                {due}
              </AppText>
            ) : null}
            <AppText variant="amount" color={colors.labelTertiary}>
              {formatMoney(amount)}
            </AppText>
          </Band>
        )}
      </HomePart>
    </View>
  );
}

const styles = StyleSheet.create({
  /** As much as any answer needs on a phone, so that the tiles below stay where they are. */
  room: { minHeight: 98 },
  note: { flexGrow: 1, justifyContent: 'center' },
  link: { alignSelf: 'flex-start' },
});
