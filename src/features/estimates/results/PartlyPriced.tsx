import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import type { PricedPart } from '../parts';

interface PartlyPricedProps {
  parts?: readonly PricedPart[];
  /** The member has reached their out-of-pocket maximum, so the missing parts cost nothing more. */
  isWhole?: boolean;
}

/** Says that a price is incomplete and, if the page knows the parts, which ones are missing. */
export function PartlyPriced({ parts = [], isWhole }: PartlyPricedProps) {
  const { sosCostPgPartialCostToolTip1 } = useTexts('providerSearch');
  const { partsWithoutPrice, mayPayMore } = useTexts('setsOfServicesCompare');
  const missing = parts.filter(({ cost }) => cost === null).map(({ title }) => title);
  const text = missing.length
    ? fill(partsWithoutPrice, { parts: missing.join(', ') })
    : sosCostPgPartialCostToolTip1;
  const news = isWhole ? text : `${text} ${mayPayMore}`;
  return (
    <View style={styles.line}>
      <Icon of={TriangleAlert} size={18} color={colors.cautionText} />
      <AppText variant="small" color={colors.cautionText} style={styles.text}>
        {news}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
