import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { type Press, usePress } from './usePress';

interface LinkRowProps {
  title: string;
  /** The second, quiet line. */
  note?: string;
  icon?: Drawing;
  onPress: Press;
  /** What a screen reader says instead of the title and the note. */
  label?: string;
}

/** A row that leads somewhere. Stands in a `RowCard`, or between lines of its own. */
export function LinkRow({ title, note, icon, onPress, label }: LinkRowProps) {
  const { pressOnce } = usePress(onPress);
  return (
    <Pressable
      role="link"
      aria-label={label}
      onPress={pressOnce}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {icon ? <Icon of={icon} size={20} color={colors.iconPrimary} /> : null}
      <View style={styles.texts}>
        <AppText>{title}</AppText>
        {note ? <AppText variant="note">{note}</AppText> : null}
      </View>
      <Icon of={ChevronRight} size={18} color={colors.iconSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 10 },
  texts: { flex: 1 },
  pressed: { opacity: 0.5 },
});
