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

/**
 * Whether the thread has been deleted. If there was no answer, the folder is checked. `unknown`: that failed as well.
 * `void`: the member who asked has signed out.
 */
async function endOf(store: Store, thread: MessageThread, outcome: Outcome) {
  if (outcome.ended === 'succeeded') return 'gone';
  if (outcome.ended === 'void') return 'void';
  if (!outcome.isUnanswered) return 'there';
  const { selectedMailOption, selectedFilterOption } = messages.read(store.getState());
  const folder = folderRequest(selectedMailOption, selectedFilterOption);
  const look = await ask(store, actions.actionMessagesParentRequest(folder));
  if (look.ended === 'void') return 'void';
  const { threads } = (look.ended === 'succeeded' && look.answer) || {};
  if (!threads) return 'unknown';
  return threads.some(other => isSame(other, thread)) ? 'there' : 'gone';
}

/**
 * Deletes a thread, and tells the member if it couldn't be deleted. `onEnd` is called unless the member has left the
 * page.
 */
export function useDeletion(onEnd?: () => void) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { changeNotKnown } = useTexts('general');
  const isHere = useIsHere();
  const [isDeleting, setDeleting] = useState(false);

  const remove = async (thread: MessageThread) => {
    setDeleting(true);
    const outcome = await ask(store, actions.actionDeleteMessageRequest(removalOf(thread)));
    const end = await endOf(store, thread, outcome);
    if (end === 'void') return;
    store.dispatch(actions.clearDeleteMessage());
    if (end === 'gone')
      store.dispatch(actions.updateTotalMessages(threadsIn(store).filter(other => !isSame(other, thread))));
    if (isHere.current) {
      setDeleting(false);
      onEnd?.();
    }
    if (end === 'there')
      showAlert({ title: texts.deleteMessage, message: texts.tryAgain, buttons: [{ title: texts.ok }] });
    if (end === 'unknown') showAlert({ message: changeNotKnown });
  };
  return { remove, isDeleting };
}
