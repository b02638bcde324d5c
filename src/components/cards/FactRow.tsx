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

/** The width that text needs next to a link, at the usual text size. Larger text moves the link below it. */
const WORDS = 130;

/** Something to know, with what can be done about it right away. Use it in a `RowCard`. */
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
  /** The link's touch area is higher than its text. */
  link: { alignItems: 'flex-end', marginVertical: -10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 10 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
});
