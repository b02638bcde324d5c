import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';

/** What a list names, one point below the other. Long ones keep their lines in line. */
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
