/*
 * Supplies the reply, edit and discard buttons that `useMessageActions` arranges. Replying and
 * editing pass their steps to `begin`, put the message into the store and then open a compose
 * screen. Discarding asks first and passes its result to `settle`.
 */
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ConversationEntry } from '@/services/member/messages';
import { closeDraft } from '../drafts/draftActions';
import { useRoom } from '../drafts/useRoom';
import { reopenDraft } from '../drafts/written';
import type { layouts } from '../screens';
import { messages } from '../state';
import { useReport } from '../useReport';
import { useFolderEvents } from './useFolderEvents';

/** Actions to answer a conversation, and to continue or delete a draft. */
export function useWritingActions(
  { message, threadDetails }: ConversationEntry,
  settle: (isChanged: boolean) => void,
) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { cancel } = useTexts('general');
  const report = useReport();
  const begin = useRoom();
  const { isInFolder, count } = useFolderEvents();
  const { navigate, popToTop } = useModule<typeof layouts.redesign>();
  const { caseid, taskid, tasktypeid } = threadDetails ?? {};
  // The ids come from the thread, not from the message, and are undefined if no thread details
  // were loaded.
  const written = { ...message, caseid, taskid, tasktypeid };

  const reply = () => {
    report('REPLY');
    // The counterpart of `count`, which only sends events inside a folder.
    if (!isInFolder)
      sendEvent('msg_send_reply', {
        msg_plan: threadDetails?.plantype,
        msg_topic: threadDetails?.topic,
        msg_attachments: threadDetails?.attachments?.length,
      });
    // Returned so that `MessageMenu` can await it before closing.
    return begin(() => {
      store.dispatch(messages.actions.actionDefaultMessageDetails(written));
      navigate('composeMessage', { answered: written });
    });
  };
  const edit = () => {
    report('EDIT');
    return begin(() => {
      store.dispatch(reopenDraft(written));
      // The draft's own page would show the old version, so the way back leads to the folder.
      popToTop();
      // A draft in reply mode goes back to the reply screen as `answered`; other drafts open in
      // `composeFlow`.
      if (message.editdraftmode === 'reply') navigate('composeMessage', { answered: written });
      else navigate('composeFlow', { draft: written });
    });
  };
  // If `closeDraft` gives undefined, nothing is settled: no alert appears and the page stays.
  // Otherwise true means gone, and false brings up the "not changed" alert.
  const discard = async () => {
    report('DISCARD');
    count('msg_discard');
    const isGone = await closeDraft(store, message);
    if (isGone !== undefined) settle(isGone);
  };
  const askToDiscard = () =>
    showAlert({
      message: texts.discardQuestion,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.discardDraft, onPress: () => void discard() },
      ],
    });
  // `discard` is the question, not the deletion, so nothing is reported or deleted until the
  // member confirms.
  return {
    reply: { title: texts.reply, onPress: reply },
    edit: { title: texts.editDraft, onPress: edit },
    discard: { title: texts.discardDraft, onPress: askToDiscard },
  };
}
