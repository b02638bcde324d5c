import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { colors } from '@/themes/colors';
import { getNameOn } from '../selectors';
import { idCard } from '../state';
import { CardNumbers } from './CardNumbers';
import { FaceOptions } from './FaceOptions';
import { FactText } from './Facts';

/** Large groups with these plans agree on prices of their own. */
const GROUP_PLANS = [2126, 2146];

function hasUsualPrices({ planNumber = 0, contractType }: IdCardRecord, segment = '') {
  const isLargeGroup = GROUP_PLANS.includes(planNumber) && segment.toUpperCase().includes('LARGE');
  return contractType !== 'DENTAL' && !isLargeGroup;
}

/** What they ask for at a counter. */
export function CardFace({ card }: { card: IdCardRecord }) {
  const texts = useTexts('idCard');
  const { enableDisclaimers = true } = useContext(FaceOptions);
  const name = useSelector((root: object) => getNameOn(root, card));
  const costs = useSelector((root: object) => idCard.read(root).virtualCard);
  const { segment } = useSelector(getCurrentSelectedContract) ?? {};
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
      {prices.length ? (
        <View style={styles.prices}>
          {prices.map(([visit, price]) => (
            <AppText key={visit} variant="small" style={styles.price}>
              {visit} <AppText variant="bodyBold">{price}</AppText>
            </AppText>
          ))}
        </View>
      ) : null}
      {enableDisclaimers && hasUsualPrices(card, segment) ? (
        <AppText variant="note">{texts.costDisclaimer}</AppText>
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
  price: { width: '50%', paddingRight: 8 },
});
