import { StyleSheet, View } from 'react-native';
import type { Drawing } from '@/themes/drawings';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useRoomFor } from '../text/useRoomFor';

interface FactRowProps {
  icon: Drawing;
  title: string;
  note?: string;
  link?: Pick<AppButtonProps, 'title' | 'onPress'>;
}

/** The room that words need beside a link, at the usual text size. Where they are larger, it stands under them. */
const WORDS = 130;

/** Something to know, and what can be done about it at once. Stands in a `RowCard`. */
export function FactRow({ icon, title, note, link }: FactRowProps) {
  const room = useRoomFor(WORDS);
  return (
    <View style={styles.row}>
      <Icon of={icon} size={20} />
      <View style={styles.content}>
        <View style={room}>
          <AppText>{title}</AppText>
          {note ? <AppText variant="note">{note}</AppText> : null}
        </View>
        {link ? (
          <AppButton kind="link" {...link} label={`${link.title}, ${title}`} style={styles.link} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** What can be touched is higher than its words. */
  link: { alignItems: 'flex-end', marginVertical: -10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 10 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
});
