import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { patientStatusColors } from '../selectors';

/** Whether there is room for a new patient. */
export function PatientStatus({ status }: { status: string | null | undefined }) {
  const texts = useTexts('providerSearch');
  if (!status) return null;
  const { icon, text } = patientStatusColors(status, texts);
  return (
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: icon }]} />
      <AppText variant="smallBold" color={text} style={styles.words}>
        {status}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  words: { flexShrink: 1 },
});
