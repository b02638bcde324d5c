import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

/** Whether the plan knows that this is the member's own. */
export function ContactMark({ needsCode, isConfirmed }: { needsCode: boolean; isConfirmed: boolean }) {
  const { confirmed, notConfirmed, needsNoCode } = useTexts('myAccount');
  if (!needsCode) return <AppText variant="note">{needsNoCode}</AppText>;
  const color = isConfirmed ? colors.systemPositiveDark : colors.cautionText;
  return (
    <View style={styles.row}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <AppText variant="smallBold" color={color}>
        {isConfirmed ? confirmed : notConfirmed}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
