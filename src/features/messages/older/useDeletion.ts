import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import type { MessageThread } from '@/services/member/mail';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { Store } from '../openFolder';
import { messages } from '../state';
import { folderRequest } from './folder/useThreads';
import { isSame, removalOf, threadsIn } from './threadActions';

const { actions } = messages;

/** Whether the thread is gone. Where no answer came the folder tells, unless that doesn't come either. */
async function isGone(store: Store, thread: MessageThread, outcome: Outcome): Promise<boolean | undefined> {
  if (outcome.ended === 'succeeded') return true;
  if (outcome.ended === 'void' || !outcome.isUnanswered) return false;
  const { selectedMailOption, selectedFilterOption } = messages.read(store.getState());
  const folder = folderRequest(selectedMailOption, selectedFilterOption);
  const look = await ask(store, actions.actionMessagesParentRequest(folder));
  const { threads } = (look.ended === 'succeeded' && (look.answer as { threads?: MessageThread[] })) || {};
  return threads && !threads.some(other => isSame(other, thread));
}

/** Deletes a thread, and says so where it is still there. `onEnd` runs unless the member has left meanwhile. */
export function useDeletion(onEnd?: () => void) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { changeNotKnown } = useTexts('general');
  const isHere = useIsHere();
  const [isDeleting, setDeleting] = useState(false);

  const remove = async (thread: MessageThread) => {
    setDeleting(true);
    const outcome = await ask(store, actions.actionDeleteMessageRequest(removalOf(thread)));
    if (outcome.ended === 'void') return;
    const hasGone = await isGone(store, thread, outcome);
    store.dispatch(actions.clearDeleteMessage());
    if (hasGone)
      store.dispatch(actions.updateTotalMessages(threadsIn(store).filter(other => !isSame(other, thread))));
    if (isHere.current) {
      setDeleting(false);
      onEnd?.();
    }
    if (hasGone === false)
      showAlert({ title: texts.deleteMessage, message: texts.tryAgain, buttons: [{ title: texts.ok }] });
    if (hasGone === undefined) showAlert({ message: changeNotKnown });
  };
  return { remove, isDeleting };
}
