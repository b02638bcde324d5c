import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

/** Says that a price leaves something out. */
export function PartlyPriced() {
  const { sosCostPgPartialCostToolTip1: text } = useTexts('providerSearch');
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
