import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { dashboard } from '@/member/dashboard';
import { recallSeenNews } from '@/member/seenNews';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';

interface WithMessages {
  messages?: { conversationsSuccess?: unknown; updateConversationSuccess?: unknown };
}

/** Whatever the member reads or files in the message centre may change the mark on its tab. */
export function useUnreadMark() {
  const dispatch = useDispatch();
  const store = useStore<object>();
  useEffect(() => void recallSeenNews(store), [store]);
  const shown = useSelector(({ messages }: WithMessages) => messages?.conversationsSuccess);
  const changed = useSelector(({ messages }: WithMessages) => messages?.updateConversationSuccess);
  useEffect(() => {
    if (shown || changed) dispatch(dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES));
  }, [shown, changed, dispatch]);
}
