import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { NotificationRow } from './NotificationRow';
import { type ListVariant, useNotifications } from './useNotifications';

const CURRENT: ListVariant = { isCvk: true };

/** What the plan has sent to the member's phone. */
export default function Notifications({ variant = CURRENT }: { variant?: ListVariant }) {
  const texts = useTexts('messageCenter');
  const { list, state, load, open, remove } = useNotifications(variant);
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
