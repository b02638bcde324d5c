import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import type { PricedPart } from '../parts';

/** Says that a price leaves something out, and what, where the page knows the parts. */
export function PartlyPriced({ parts = [] }: { parts?: readonly PricedPart[] }) {
  const { sosCostPgPartialCostToolTip1 } = useTexts('providerSearch');
  const { partsWithoutPrice } = useTexts('setsOfServicesCompare');
  const missing = parts.filter(({ cost }) => cost === null).map(({ title }) => title);
  const text = missing.length
    ? fill(partsWithoutPrice, { parts: missing.join(', ') })
    : sosCostPgPartialCostToolTip1;
  return (
    <View style={styles.line}>
      <Icon of={TriangleAlert} size={18} color={colors.cautionText} />
      <AppText variant="small" color={colors.cautionText} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
