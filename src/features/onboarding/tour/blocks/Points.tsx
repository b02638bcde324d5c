/*
 * Draws texts as a list, each behind a dot or the given icon. The texts are also the keys, so they
 * must differ from each other.
 */
import { StyleSheet, View } from 'react-native';
import { ItemList } from '@/components/lists/ItemList';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface PointsProps {
  texts: readonly string[];
  /** Replaces the bullet in front of each point. */
  icon?: Drawing;
}

/** The points of a list, one per line. */
export function Points({ texts, icon }: PointsProps) {
  // Without points there is no list at all, so no empty element takes up a gap on the page.
  if (!texts.length) return null;
  return (
    <ItemList>
      {texts.map(text => (
        <View key={text} style={styles.point}>
          <View style={styles.sign}>
            {icon ? <Icon of={icon} size={18} color={colors.iconPrimary} /> : <View style={styles.dot} />}
          </View>
          <AppText style={styles.text}>{text}</AppText>
        </View>
      ))}
    </ItemList>
  );
}

/**
 * The dot is round because its radius, 3, is half its width of 6.
 */
const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 10 },
  /** Centred on the first line. */
  sign: { minHeight: 24, justifyContent: 'center', alignSelf: 'flex-start' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.iconPrimary },
  text: { flex: 1 },
});
