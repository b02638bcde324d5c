import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { IconButton } from '@/components/buttons/IconButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { NotificationRecord } from '@/services/member/notifications';
import { ask } from '@/slices/flowMiddleware';
import { openNotification } from './openNotification';
import { notifications } from './state';

const { getNotificationRequest, markAllRead, postArchive, postMessageActivityRequest } =
  notifications.actions;
const WAYS = ['webview', 'native', 'href'];

/** What the plan has sent to the member's phone. */
export default function Notifications() {
  const texts = useTexts('messageCenter');
  const store = useStore<object>();
  const list = useSelector((root: object) => notifications.read(root).notification) ?? [];
  const [state, setState] = useState<'loading' | 'failed' | 'refused' | 'shown'>('loading');

  const load = async () => {
    const { ended } = await ask(store, getNotificationRequest({ isCvk: true }));
    if (ended !== 'void') setState(ended === 'succeeded' ? 'shown' : ended);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    store.dispatch(markAllRead(true));
    void load();
  }, []);

  const open = ({ messageId, link }: NotificationRecord) => {
    if (!link) return;
    const url = WAYS.includes(link.type) ? link.name : '';
    store.dispatch(postMessageActivityRequest({ messageId, activity: 'click', url, isCvk: true }));
    openNotification(link);
  };
  const remove = async ({ messageId = '' }: NotificationRecord) => {
    sendEvent('notification scenario', 'delete notification', 'deleting the selected notification');
    const { ended } = await ask(store, postArchive({ messageId, markAllRead: false, isCvk: true }));
    if (ended === 'succeeded') await load();
    else if (ended !== 'void') showAlert({ message: texts.notChanged });
  };
  const isEmpty = !list.length && state === 'shown';
  return (
    <>
      <AppHeader title="pushNotifications" />
      <Screen>
        <PageState
          state={isEmpty ? 'empty' : list.length ? 'shown' : state}
          title={texts.notificationZeroStateLabelOne}
          message={texts.notificationZeroStateLabelTwo}
          onRetry={load}
        >
          <RowCard>
            {list.map(item => (
              <NotificationRow
                key={item.messageId}
                item={item}
                onOpen={() => open(item)}
                onRemove={() => remove(item)}
              />
            ))}
          </RowCard>
        </PageState>
      </Screen>
    </>
  );
}

interface NotificationRowProps {
  item: NotificationRecord;
  onOpen: () => void;
  onRemove: () => void;
}

function NotificationRow({ item, onOpen, onRemove }: NotificationRowProps) {
  const texts = useTexts('messageCenter');
  const { title = '', cardContent, sendDate, link } = item;
  const note = [cardContent, sendDate].filter(Boolean).join('\n');
  // The back end tells of an empty list in this way.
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
      <IconButton
        icon={X}
        label={texts.deleteNotification.replace('[title]', () => title)}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  text: { flex: 1 },
  still: { paddingVertical: 10 },
});
