import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useSelector } from 'react-redux';
import { pushDevice } from '@/features/notifications/state';
import { messages } from '../state';

/** In milliseconds, for devices that can't receive push messages. */
const PAUSE = 60_000;

/** Checks for new letters from the plan while the page is open. */
export function useNewLetters(look: () => void) {
  const arrivals = useSelector((root: object) => pushDevice.read(root).arrivals);
  const isReached = useSelector((root: object) => pushDevice.read(root).FCMToken !== null);
  /** Members who leave before the outcome of a reply is known are told to check here whether it has arrived. */
  const lostReply = useSelector((root: object) => messages.read(root).replyConversationFailure);
  const isOpen = useIsFocused();
  const lookNow = useEffectEvent(() => {
    if (AppState.currentState !== 'background') look();
  });
  useEffect(() => {
    if (arrivals || lostReply) lookNow();
  }, [arrivals, lostReply]);
  useEffect(() => {
    if (!isOpen) return;
    const timer = isReached ? undefined : setInterval(() => lookNow(), PAUSE);
    const coming = AppState.addEventListener('change', () => lookNow());
    return () => {
      clearInterval(timer);
      coming.remove();
    };
  }, [isOpen, isReached]);
}
