import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { SosCostDetail } from '@/services/member/estimates';
import { colors } from '@/themes/colors';
import { type PricedEstimate, totalOf } from '../priced';

interface EstimateBannerProps {
  estimate: PricedEstimate;
  price: SosCostDetail | null;
  children?: ReactNode;
}

/** What the whole treatment costs the member, and whether anything is missing in it. */
export function EstimateBanner({ estimate, price, children }: EstimateBannerProps) {
  const texts = useTexts('providerSearch');
  const { estimate: name } = useTexts('setsOfServicesCompare');
  const isPartial = price?.costAvailability?.status === 'PARTIALLY_AVAILABLE';
  return (
    <View style={styles.banner}>
      <AppText variant="note">{`${name} ${estimate.estimate}`}</AppText>
      <AppText variant="title">{estimate.carePathName}</AppText>
      <View style={styles.label}>
        <AppText>{texts.provCostPgTotEstCost}</AppText>
        {isPartial ? (
          <InfoTip title={texts.provCostPgTotEstCost} icon={TriangleAlert} color={colors.cautionText}>
            {texts.sosCostPgPartialCostToolTip1}
          </InfoTip>
        ) : null}
      </View>
      <AppText variant="amount">{(price && totalOf(price)) ?? texts.errSystemFailureNa}</AppText>
      {isPartial ? (
        <AppText variant="note" color={colors.cautionText}>
          {texts.sosCostPgPartialCostToolTip1}
        </AppText>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 4 },
  label: { flexDirection: 'row', alignItems: 'center' },
});
