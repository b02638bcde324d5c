import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { SosCostDetail } from '@/services/member/estimates';
import { type PricedEstimate, totalOf } from '../priced';
import { PartlyPriced } from './PartlyPriced';

interface EstimateBannerProps {
  estimate: PricedEstimate;
  price: SosCostDetail | null;
  children?: ReactNode;
}

/** What the whole treatment costs the member, and whether anything is missing in it. */
export function EstimateBanner({ estimate, price, children }: EstimateBannerProps) {
  const texts = useTexts('providerSearch');
  const { estimate: name } = useTexts('setsOfServicesCompare');
  return (
    <View style={styles.banner}>
      <AppText variant="note">{`${name} ${estimate.estimate}`}</AppText>
      <AppText variant="title">{estimate.carePathName}</AppText>
      <AppText>{texts.provCostPgTotEstCost}</AppText>
      <AppText variant="amount">{(price && totalOf(price)) ?? texts.errSystemFailureNa}</AppText>
      {price?.costAvailability?.status === 'PARTIALLY_AVAILABLE' ? <PartlyPriced /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 4 },
});
