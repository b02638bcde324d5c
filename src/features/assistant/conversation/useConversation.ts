import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { chatBot } from '../state';
import { replaceMessages, textsIn } from './converse';
import { initateTrackerHistory, isGoingOn, resetChatBot } from './session';

/** Opens a new conversation, or continues the last one. */
export function useConversation() {
  const store = useStore<object>();
  const [state, setState] = useState<'loading' | 'failed' | 'refused' | 'shown'>('loading');
  const [isMissing, setMissing] = useState(false);

  const start = async () => {
    setState('loading');
    setState(await resetChatBot(store));
  };
  /** Without the earlier messages, the conversation can still go on. */
  const loadEarlier = async () => {
    const found = await initateTrackerHistory(store);
    setMissing(found === 'failed');
    setState(found === 'refused' ? found : 'shown');
    return found;
  };
  const resume = () => {
    store.dispatch(chatBot.actions.changeExitAlert(false));
    replaceMessages(store, []);
    return loadEarlier();
  };
  const onLoadEarlier = async () => {
    const { chatBubble, chatError } = textsIn(store);
    if ((await loadEarlier()) === 'failed') showAlert({ title: chatBubble, message: chatError });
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
