import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { createSelector } from 'reselect';
import { dashboard } from '@/member/dashboard';
import { recallSeenNews } from '@/member/seenNews';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';
import { isPlanEntered } from '@/session/settings';
import { readFeature } from '@/slices/featureState';

/** An open folder is fetched every minute, mostly without changes. */
const getShown = createSelector(
  [(root: object) => readFeature(root, 'messages')?.conversationsSuccess],
  list => (list ? JSON.stringify(list) : null),
);

/** A new list of messages may change the mark on the tab. Reading or filing one updates it separately. */
export function useUnreadMark() {
  const dispatch = useDispatch();
  const store = useStore<object>();
  const isInside = useSelector(isPlanEntered);
  useEffect(() => {
    if (isInside) recallSeenNews(store).catch(() => {});
  }, [isInside, store]);
  const shown = useSelector(getShown);
  useEffect(() => {
    if (shown) dispatch(dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES));
  }, [shown, dispatch]);
}
