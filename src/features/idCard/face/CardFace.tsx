import { useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { getNameOn } from '../selectors';
import { idCard } from '../state';
import { CardNumbers } from './CardNumbers';
import { FaceOptions } from './FaceOptions';
import { FactText } from './Facts';

/** Large groups with these plans negotiate their own prices. */
const GROUP_PLANS = [2126, 2146];

/** Two lines, which most plans need, so that the content below doesn't move when the prices appear. */
const ROOM_FOR_PRICES = ' \n ';

function hasUsualPrices({ planNumber = 0, contractType }: IdCardRecord, segment = '') {
  const isLargeGroup = GROUP_PLANS.includes(planNumber) && segment.toUpperCase().includes('LARGE');
  return contractType !== 'DENTAL' && !isLargeGroup;
}

/** The front of the card, with everything needed at a counter. */
export function CardFace({ card }: { card: IdCardRecord }) {
  const texts = useTexts('idCard');
  const { enableDisclaimers = true } = useContext(FaceOptions);
  const name = useSelector((root: object) => getNameOn(root, card));
  const { virtualCard: costs, fetching: areCostsComing } = useSelector(idCard.read);
  const { fontScale } = useWindowDimensions();
  const { segment } = useSelector(getCurrentSelectedContract) ?? {};
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  const prices = [
    [texts.pCPCostShare, costs?.pcpBenefit],
    [texts.virtualCostShare, costs?.virtualVisitBenefit],
    [texts.specialistBenefit, costs?.specialistBenefit],
    [texts.uCCCostShare, costs?.uccBenefit],
  ].filter(([, price]) => price);
  return (
    <>
      <FactText fact={[texts.memberName, name]} />
      <CardNumbers card={card} />
      {prices.length || areCostsComing ? (
        <View style={styles.prices}>
          {prices.length ? null : (
            <AppText variant="small" aria-hidden>
              {ROOM_FOR_PRICES}
            </AppText>
          )}
          {prices.map(([visit, price]) => (
            <AppText
              key={visit}
              variant="small"
              style={[styles.price, { minWidth: fontPoints(112) * fontScale }]}
            >
              {visit} <AppText variant="bodyBold">{price}</AppText>
            </AppText>
          ))}
        </View>
      ) : null}
      {enableDisclaimers && (prices.length || areCostsComing) && hasUsualPrices(card, segment) ? (
        <AppText variant="note">{hasNetwork ? texts.costDisclaimer : texts.costsAnywhere}</AppText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: colors.borderPrimary,
  },
  price: { flexGrow: 1, flexBasis: '50%', paddingRight: 8 },
});
