import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { Amount, ClaimPaid } from '@/services/member/claims';
import { share } from './claimLines';
import { Facts } from './Facts';

/** Who pays how much of a claim, the member's part last and largest. */
export function ClaimCosts({ paid }: { paid: ClaimPaid }) {
  const texts = useTexts('claims');
  const sum = (amount?: Amount) => formatMoney(amount, { missing: texts.pending });
  const shares = [
    [texts.deductible, share(paid.totalDeductAmt)],
    [texts.copay, share(paid.totalCopayAmt)],
    [texts.coinsurance, share(paid.totalCoinsAmt)],
  ] as const;
  return (
    <RowCard>
      <View style={styles.costs}>
        <Facts
          facts={[
            [texts.billed, sum(paid.providerBilled)],
            [texts.discount, share(paid.memberDiscount)],
            [texts.planPaid, sum(paid.calveraVaskaPaid)],
          ]}
        />
      </View>
      <View style={styles.total} accessible>
        <AppText variant="bodyBold">{texts.youMayOwe}</AppText>
        <AppText variant="amount">{sum(paid.totalMemberResponsibility)}</AppText>
      </View>
      {shares.some(([, value]) => value) ? (
        <CollapsiblePanel title={texts.yourPart}>
          <Facts facts={[...shares, [texts.notCovered, share(paid.totalNotCoveredAmt)]]} />
        </CollapsiblePanel>
      ) : null}
    </RowCard>
  );
}

const styles = StyleSheet.create({
  costs: { paddingVertical: 15 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: 15,
    paddingVertical: 12,
  },
});
