import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';

/** A list of points below each other. The lines of long ones are aligned. */
export const Points = ({ of }: { of: readonly string[] }) =>
  of.map(point => (
    <View key={point} style={styles.point}>
      <AppText aria-hidden>•</AppText>
      <AppText style={styles.text}>{point}</AppText>
    </View>
  ));

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
