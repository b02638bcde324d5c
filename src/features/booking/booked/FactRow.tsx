import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import type { Drawing } from '@/themes/drawings';

interface FactRowProps {
  icon: Drawing;
  title: string;
  note?: string;
  /** What can be done about it at once. */
  link?: Pick<AppButtonProps, 'title' | 'onPress'>;
}

/** Something to know about the visit. Stands in a `RowCard`. */
export function FactRow({ icon, title, note, link }: FactRowProps) {
  return (
    <View style={styles.row}>
      <Icon of={icon} size={20} />
      <View style={styles.texts}>
        <AppText>{title}</AppText>
        {note ? <AppText variant="note">{note}</AppText> : null}
      </View>
      {link ? <AppButton kind="link" {...link} label={`${link.title}: ${title}`} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52, paddingVertical: 6 },
  texts: { flex: 1 },
});
