import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { chatBot } from '../state';
import { replaceMessages, textsIn } from './converse';
import { initateTrackerHistory, isGoingOn, resetChatBot } from './session';

/** Opens the conversation: a new one, or the last one where it stood. */
export function useConversation() {
  const store = useStore<object>();
  const [state, setState] = useState<'loading' | 'failed' | 'shown'>('loading');
  const [isMissing, setMissing] = useState(false);

  const start = async () => {
    setState('loading');
    setState((await resetChatBot(store)) ? 'shown' : 'failed');
  };
  const resume = async () => {
    store.dispatch(chatBot.actions.changeExitAlert(false));
    replaceMessages(store, []);
    setMissing(!(await initateTrackerHistory(store)));
    setState('shown');
  };
  const onLoadEarlier = async () => {
    const hasCome = await initateTrackerHistory(store);
    setMissing(!hasCome);
    const { chatBubble, chatError } = textsIn(store);
    if (!hasCome) showAlert({ title: chatBubble, message: chatError });
  };

  const open = useEffectEvent(() => (isGoingOn(store) ? resume() : start()));
  useEffect(() => void open(), []);
  return {
    state,
    start,
    /** Set while what was said before could not be loaded. */
    earlier: isMissing ? onLoadEarlier : undefined,
  };
}
