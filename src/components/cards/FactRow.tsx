import { StyleSheet, View } from 'react-native';
import type { Drawing } from '@/themes/drawings';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

interface FactRowProps {
  icon: Drawing;
  title: string;
  note?: string;
  link?: Pick<AppButtonProps, 'title' | 'onPress'>;
}

/** Something to know, and what can be done about it at once. Stands in a `RowCard`. */
export function FactRow({ icon, title, note, link }: FactRowProps) {
  return (
    <View style={styles.row}>
      <Icon of={icon} size={20} />
      <View style={styles.texts}>
        <AppText>{title}</AppText>
        {note ? <AppText variant="note">{note}</AppText> : null}
      </View>
      {link ? (
        <AppButton kind="link" {...link} label={`${link.title}, ${title}`} style={styles.link} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 4 },
  texts: { flex: 1 },
});
