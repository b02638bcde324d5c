import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { dashboard } from '@/member/dashboard';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';

interface WithMessages {
  messages?: { conversationsSuccess?: unknown; updateConversationSuccess?: unknown };
}

/** Whatever the member reads or files in the message centre may change the mark on its tab. */
export function useUnreadMark() {
  const dispatch = useDispatch();
  const shown = useSelector(({ messages }: WithMessages) => messages?.conversationsSuccess);
  const changed = useSelector(({ messages }: WithMessages) => messages?.updateConversationSuccess);
  useEffect(() => {
    if (shown || changed) dispatch(dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES));
  }, [shown, changed, dispatch]);
}
