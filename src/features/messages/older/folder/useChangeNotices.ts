/*
 * Tracks whether the first thread's message, if its topic is 'PCP Change', is unread on mount or
 * read once an answer is there.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useTrackPress } from '@/member/useTrackPress';
import { messages } from '../../state';

const firstIn = (root: object) => messages.read(root).messagesParentSuccess?.threads?.[0]?.message;

/** Logs whether members read the message that their doctor has changed. */
export function useChangeNotices() {
  const trackPress = useTrackPress();
  const { getState } = useStore<object>();
  const answer = useSelector((root: object) => messages.read(root).messagesParentSuccess);
  const report = useEffectEvent((isRead: boolean) => {
    const first = firstIn(getState());
    // A missing `read` counts as unread. The event is sent only if the message is in the state
    // that was asked about.
    if (first?.topic !== 'PCP Change' || Boolean(first.read) !== isRead) return;
    trackPress({
      capability: 'FIND_CARE',
      subCapability: 'MESSAGE_CENTER',
      subSubCapability: `PCP_CHANGE_NOTIFICATON_${isRead ? 'READ' : 'UNREAD'}`,
    });
  });
  useEffect(() => report(false), []);
  useEffect(() => {
    if (answer) report(true);
  }, [answer]);
}
