/*
 * Turns the amounts of a claim into a card: the price and what reduces it, the member's part, a
 * note about the bill and the reasons for what is left. The rules decide which note fits the
 * claim's status, and the parts that are zero or unknown are dropped before they get here.
 */
import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Facts } from '@/components/text/Facts';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { Amount, ClaimDetails, ClaimPaid } from '@/services/member/claims';
import { fill } from '@/texts/fill';
import { share } from './claimLines';
import { billToExpect, isBilledEarly } from './rules';
import { partsLeft, WhyLeft } from './WhyLeft';

interface ClaimCostsProps {
  claim: ClaimDetails['claimDetails'];
  paid: ClaimPaid;
}

/** Who pays how much of a claim, with the member's part last and largest, and what the member has to do. */
export function ClaimCosts({ claim, paid }: ClaimCostsProps) {
  const texts = useTexts('claims');
  // A missing amount reads as pending, unlike in share, which leaves it out.
  const sum = (amount?: Amount) => formatMoney(amount, { missing: texts.pending });
  const bill = billToExpect(claim, paid);
  // At most one note applies: a bill to expect needs a processed or refused claim, an early one a
  // pending claim. Otherwise this is false or undefined, and no note is shown.
  const billNote = bill ? fill(texts.billToExpect, bill) : isBilledEarly(claim) && texts.billTooEarly;
  const parts = partsLeft(paid);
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
      {billNote ? (
        <AppText variant="note" style={styles.bill}>
          {billNote}
        </AppText>
      ) : null}
      {parts.length ? <WhyLeft parts={parts} /> : null}
    </RowCard>
  );
}

const styles = StyleSheet.create({
  costs: { paddingVertical: 15 },
  bill: { paddingVertical: 12 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: 15,
    paddingVertical: 12,
  },
});
