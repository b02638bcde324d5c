import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { ProcedureEstimate } from '@/services/member/estimateRecords';
import { colors } from '@/themes/colors';

const isGapped = ({ procedures }: ProcedureEstimate) =>
  !procedures?.every(line => line.costAvailabilityStatus === 'AVAILABLE');

/** Says that a price leaves something out, and in which of its parts. */
export function PartlyPriced({ parts }: { parts?: readonly ProcedureEstimate[] }) {
  const { sosCostPgPartialCostToolTip1: text, noPrice } = useTexts('providerSearch');
  const gaps = (parts ?? []).filter(isGapped).map(({ displayTag }) => displayTag);
  return (
    <View style={styles.line}>
      <Icon of={TriangleAlert} size={18} color={colors.cautionText} />
      <AppText variant="small" color={colors.cautionText} style={styles.text}>
        {[text, gaps.length ? `${noPrice}: ${gaps.join(', ')}.` : ''].join(' ').trim()}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
