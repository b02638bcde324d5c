import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { NotificationRecord } from '@/services/member/notifications';
import { fill } from '@/texts/fill';

interface NotificationRowProps {
  item: NotificationRecord;
  onOpen: () => void;
  onRemove: () => unknown;
}

export function NotificationRow({ item, onOpen, onRemove }: NotificationRowProps) {
  const texts = useTexts('messageCenter');
  const { title = '', cardContent, sendDate, link } = item;
  const note = [cardContent, sendDate].filter(Boolean).join('\n');
  // This is how the back end reports an empty list.
  if (/no notifications/i.test(title)) return <PageState state="empty" title={title} message={cardContent} />;
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        {link ? (
          <LinkRow title={title} note={note} onPress={onOpen} />
        ) : (
          <View style={styles.still}>
            <AppText>{title}</AppText>
            <AppText variant="note">{note}</AppText>
          </View>
        )}
      </View>
      <IconButton icon={X} label={fill(texts.deleteNotification, { title })} onPress={onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  text: { flex: 1 },
  still: { paddingVertical: 10 },
});
