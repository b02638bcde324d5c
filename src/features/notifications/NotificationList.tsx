import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { NotificationRow } from './NotificationRow';
import { type ListVariant, useNotifications } from './useNotifications';

interface NotificationListProps {
  variant?: ListVariant;
  /** Called before the app opens the page that a notification is about. */
  onOpen?: () => void;
}

export default function NotificationList({ variant = {}, onOpen }: NotificationListProps) {
  const texts = useTexts('messageCenter');
  const { list, state, load, open, remove } = useNotifications(variant);
  const isEmpty = !list.length && state === 'shown';
  return (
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
            onOpen={() => {
              onOpen?.();
              open(item);
            }}
            onRemove={() => remove(item)}
          />
        ))}
      </RowCard>
    </PageState>
  );
}
