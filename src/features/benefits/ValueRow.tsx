import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';

/** A price or a limit after its name. Both may take several lines; a screen reader says them together. */
export function ValueRow({ name, value }: { name: string; value: string }) {
  return (
    <View accessible style={styles.row}>
      <AppText style={styles.name}>{name}</AppText>
      <AppText variant="bodyBold" style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 15 },
  name: { flexShrink: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
