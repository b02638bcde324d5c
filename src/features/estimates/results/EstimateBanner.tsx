/*
 * Draws the head of a page about an estimate: its name and treatment, the total, a warning if the
 * price is only partial, the time of the price and a link to the other network. The page hands in
 * the price and the callback, so the switch itself happens there. `isOutside` picks the heading,
 * the limit that is checked and the words of the link.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isMaximumReached } from '@/care/costs/planYear';
import { usePriceTime } from '@/care/costs/usePriceTime';
import { useCareName } from '@/care/useCareName';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { SosCostDetail } from '@/services/member/estimateRecords';
import { partsOf } from '../parts';
import { type PricedEstimate, totalOf } from '../priced';
import { PartlyPriced } from './PartlyPriced';

interface EstimateBannerProps {
  estimate: PricedEstimate;
  price: SosCostDetail | null;
  /** This is the price outside the network. */
  isOutside?: boolean;
  /** Switches to the price in the other network. */
  onTurn?: () => void;
}

/** What the whole treatment costs the member, and whether the price is complete. */
export function EstimateBanner({ estimate, price, isOutside, onTurn }: EstimateBannerProps) {
  const texts = useTexts('providerSearch');
  const { estimate: name, outsideCost } = useTexts('setsOfServicesCompare');
  const nameCare = useCareName();
  // With a plan of the kind 'supplement' there is no link to the other network, even if the page
  // passes `onTurn`.
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  // Null as long as there is no price. The banner then shows the text for a missing amount, and
  // `usePriceTime` gets null instead of the price, so that no time is asked for an amount that
  // isn't there.
  const total = price && totalOf(price);
  const priceTime = usePriceTime(total ? price : null, isOutside);
  return (
    <View style={styles.banner}>
      <AppText variant="note">{`${name} ${estimate.estimate} · ${nameCare(estimate.carePathName)}`}</AppText>
      <AppText variant="title">{isOutside ? outsideCost : texts.provCostPgTotEstCost}</AppText>
      <AppText variant="amountLarge">{total ?? texts.errSystemFailureNa}</AppText>
      {price?.costAvailability?.status === 'PARTIALLY_AVAILABLE' ? (
        <PartlyPriced
          parts={partsOf(price)}
          isWhole={isMaximumReached(price, isOutside ? 'outOfNetwork' : 'inNetwork')}
        />
      ) : null}
      {priceTime ? <AppText variant="small">{priceTime}</AppText> : null}
      {onTurn && hasNetwork ? (
        <AppButton
          kind="smallLink"
          title={isOutside ? texts.innEstimate : texts.seeOutOfNetwork}
          onPress={onTurn}
          style={styles.turn}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 4 },
  turn: { alignSelf: 'flex-start' },
});
