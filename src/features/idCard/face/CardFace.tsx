import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/AppText';
import { formatDate } from '@/format/formatDate';
import type { IdCardRecord } from '@/services/member/idCard';
import { getCurrentSelectedContract } from '@/session/contracts';
import { useTexts } from '@/session/texts';
import { colors } from '@/themes/colors';
import { getNameOn } from '../selectors';
import { idCard } from '../state';
import { type Fact, Facts, FactText } from './Facts';

/** What they ask for at a counter, the numbers largest. */
export function CardFace({ card }: { card: IdCardRecord }) {
  const texts = useTexts('idCard');
  const name = useSelector((root: object) => getNameOn(root, card));
  const { planEffectiveDate } = useSelector(getCurrentSelectedContract) ?? {};
  const costs = useSelector((root: object) => idCard.read(root).virtualCard);
  const { tl, vk } = card;
  const prices: Fact[] = [
    [texts.pCPCostShare, costs?.pcpBenefit],
    [texts.virtualCostShare, costs?.virtualVisitBenefit],
    [texts.specialistBenefit, costs?.specialistBenefit],
    [texts.uCCCostShare, costs?.uccBenefit],
  ];
  return (
    <>
      <FactText fact={[texts.memberName, name]} />
      <FactText
        fact={[texts.memberNumber, `${card.alphaPrefix ?? ''}${card.memberNumber ?? ''}`]}
        variant="amountLarge"
      />
      <Facts
        facts={[
          [texts.groupNumber, card.groupNumber],
          [texts.effectiveDate, formatDate(planEffectiveDate, 'MM/dd/yyyy') ?? planEffectiveDate],
          [texts.rxBin, card.rxbin],
          [texts.rxPcn, card.rxpcn],
          [texts.benefitPlan, tl && vk ? `TL${tl} VK${vk}` : ''],
        ]}
      />
      {prices.some(([, price]) => price) ? (
        <View style={styles.prices}>
          {prices.map(([visit, price]) =>
            price ? (
              <AppText key={visit} variant="small" style={styles.price}>
                {visit} <AppText variant="bodyBold">{price}</AppText>
              </AppText>
            ) : null,
          )}
        </View>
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
