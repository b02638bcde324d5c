import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { chatBot } from '../state';
import { replaceMessages, textsIn } from './converse';
import { initateTrackerHistory, isGoingOn, resetChatBot } from './session';

/** Opens a new conversation, or continues the last one. */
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
    /** Loads the earlier messages. Set only if they couldn't be loaded before. */
    earlier: isMissing ? onLoadEarlier : undefined,
  };
}
