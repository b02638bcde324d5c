import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface PointsProps {
  texts: readonly string[];
  /** Before each of them. */
  icon: Drawing;
}

/** The points of a list, a line each. */
export function Points({ texts, icon }: PointsProps) {
  if (!texts.length) return null;
  return (
    <View role="list" style={styles.points}>
      {texts.map(text => (
        <View key={text} role="listitem" style={styles.point}>
          <View style={styles.sign}>
            <Icon of={icon} size={18} color={colors.iconPrimary} />
          </View>
          <AppText style={styles.text}>{text}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  points: { gap: 8 },
  point: { flexDirection: 'row', gap: 10 },
  /** In the middle of the first line. */
  sign: { paddingTop: 3 },
  text: { flex: 1 },
});
