import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { MissingNotice } from '@/components/page/MissingNotice';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { paidBy, payerOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import type { PreBillPlan } from '@/services/older/prebill';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { useOpenPremium } from './useOpenPremium';

/** The minimum width for a price. With large text, the plans are in one column. */
const leastWidth = 145;

/** This year's plan next to next year's. Prices are shown once it's known that the member pays them. */
export function PlanPrices({ plans: [current, next] }: { plans: readonly PreBillPlan[] }) {
  const texts = useTexts('prebill');
  const payments = useTexts('payments');
  const { plan: premium, isMissing, load } = useOpenPremium();
  const payer = payerOf(premium);
  const other = paidBy(premium);
  const { fontScale } = useWindowDimensions();
  const minWidth = fontPoints(leastWidth) * fontScale;
  const columns = [
    { title: texts.currentPlan, plan: current },
    { title: texts.newPlan, plan: next, isNew: true },
  ];
  return (
    <>
      <View style={styles.columns}>
        {columns.map(({ title, plan, isNew }) => {
          const color = isNew ? colors.hyperlinkPrimary : undefined;
          return plan ? (
            <Card key={title} style={[styles.column, { flexBasis: minWidth }, isNew && styles.isNew]}>
              <View accessible style={styles.texts}>
                <AppText variant="note">{title}</AppText>
                <AppText variant="bodyBold" color={color}>
                  {plan.planName}
                </AppText>
                {other ? <AppText>{payments[other]}</AppText> : null}
                {plan.premiumAmount && payer === 'member' ? (
                  <View style={styles.price}>
                    <AppText variant="amount" color={color}>
                      {formatMoney(plan.premiumAmount)}
                    </AppText>
                    <AppText>{texts.eachMonth}</AppText>
                  </View>
                ) : null}
              </View>
            </Card>
          ) : null;
        })}
      </View>
      {isMissing ? <MissingNotice askAgain={load}>{texts.priceMissing}</MissingNotice> : null}
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  column: { flex: 1, maxWidth: '100%' },
  isNew: { borderBottomWidth: 3, borderBottomColor: colors.core3Standard },
  texts: { gap: 4 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
