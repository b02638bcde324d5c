import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { NotificationRecord } from '@/services/member/notifications';
import { ask } from '@/slices/flowMiddleware';
import { openNotification } from './openNotification';
import { notifications } from './state';

const { deleteNotification, getNotificationRequest, markAllRead, postArchive, postMessageActivityRequest } =
  notifications.actions;
const WAYS = ['webview', 'native', 'href'];

export interface ListVariant {
  /** A field in the requests for the list. */
  isCvk?: true;
  /** A deleted notification disappears before the back end has answered. */
  removesAtOnce?: true;
  /** If the list can't be loaded, also shows an alert. */
  tellsFailure?: true;
}

/** The notifications that the plan has sent to the member's phone. Opening the list marks them as read. */
export function useNotifications({ isCvk, removesAtOnce, tellsFailure }: ListVariant) {
  const texts = useTexts('messageCenter');
  const { serviceError, changed, changeNotKnown, showsLater } = useTexts('general');
  const store = useStore<object>();
  const list = useSelector((root: object) => notifications.read(root).notification) ?? [];
  const [state, setState] = useState<'loading' | 'failed' | 'refused' | 'shown'>('loading');

  const load = async () => {
    const { ended } = await ask(store, getNotificationRequest(isCvk && { isCvk }));
    if (ended !== 'void') setState(ended === 'succeeded' ? 'shown' : ended);
    if (tellsFailure && ended === 'failed' && !list.length)
      showAlert({ title: texts.notifications, message: serviceError });
    return ended;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the page opens
  useEffect(() => {
    sendScreenView('Notification View');
    store.dispatch(markAllRead(true));
    void load();
  }, []);

  return {
    list,
    state,
    load,
    open({ messageId, link }: NotificationRecord) {
      if (!link) return;
      const url = WAYS.includes(link.type) ? link.name : '';
      store.dispatch(postMessageActivityRequest({ messageId, activity: 'click', url, isCvk }));
      openNotification(link);
    },
    async remove({ messageId = '' }: NotificationRecord) {
      sendEvent('notification scenario', 'delete notification', 'deleting the selected notification');
      if (removesAtOnce)
        store.dispatch(
          deleteNotification(list.filter(other => String(other.messageId) !== String(messageId))),
        );
      const outcome = await ask(store, postArchive({ messageId, markAllRead: false, isCvk }));
      if (outcome.ended === 'void') return;
      const isRefused =
        outcome.ended !== 'succeeded' && !(outcome.ended === 'failed' && outcome.isUnanswered);
      const look = !isRefused || removesAtOnce ? await load() : undefined;
      if (look === 'void') return;
      // If there was no answer, the list may show that it was deleted, or only be late.
      const { notification } = notifications.read(store.getState());
      const isThere = notification?.some(other => String(other.messageId) === String(messageId));
      if (outcome.ended === 'succeeded') {
        if (isThere) showAlert({ title: changed, message: showsLater });
      } else if (isRefused) showAlert({ message: texts.notChanged });
      else if (look !== 'succeeded' || isThere) showAlert({ message: changeNotKnown });
    },
  };
}
