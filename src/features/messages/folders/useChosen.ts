import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { ConversationEntry } from '@/services/member/messages';
import { markConversation } from '../conversation/readMarks';
import { keyOf } from '../conversations';
import type { layouts } from '../screens';
import { useIsBeside } from './useIsBeside';

/**
 * Opens a conversation on its own page, or next to its folder, where the first one is shown as a preview. `isBusy` is
 * true while a dialog covers both.
 */
export function useChosen(list: readonly ConversationEntry[], isBusy: boolean) {
  const store = useStore<object>();
  const { navigate } = useModule<typeof layouts.redesign>();
  const isBeside = useIsBeside();
  const [key, choose] = useKeptState('chosen', '');
  const chosen = list.find(({ message }) => keyOf(message) === key);
  const wasBeside = useRef(isBeside);
  const turnUpright = useEffectEvent(() => {
    // When the tablet is turned, keeps the conversation visible, and doesn't interrupt open dialogs.
    if (chosen && !isBusy) navigate('messageDetails', { entry: chosen });
  });
  useEffect(() => {
    if (wasBeside.current && !isBeside) turnUpright();
    wasBeside.current = isBeside;
  }, [isBeside]);
  return {
    isBeside,
    beside: isBeside ? (chosen ?? list[0]) : undefined,
    isPreview: !chosen,
    open(entry: ConversationEntry) {
      if (!isBeside) return navigate('messageDetails', { entry });
      choose(keyOf(entry.message));
      if (!entry.message.draftid) void markConversation(store, entry.message, true);
    },
  };
}
