import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney, parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { ClaimDetails } from '@/services/member/claims';

/** The pharmacy's discounts, individually and in total. */
export function Coupons({ coupons }: { coupons: NonNullable<ClaimDetails['pharmacyCoupons']> }) {
  const texts = useTexts('claims');
  // If an amount is missing, the total would be too small, so it isn't shown.
  const total = coupons.reduce(
    (sum, { amountApplied }) => sum + (parseMoney(amountApplied) ?? Number.NaN),
    0,
  );
  return (
    <Card style={styles.card}>
      {coupons.map(({ amountApplied }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two coupons may be alike
        <Label key={position} inLine title={texts.pharmacyCoupon} value={formatMoney(amountApplied)} />
      ))}
      {coupons.length > 1 && total ? (
        <Label inLine title={texts.couponTotal} value={formatMoney(total)} variant="bodyBold" />
      ) : null}
      <AppText variant="note">{texts.pharmacyAmountApplied}</AppText>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
