/*
 * Builds the buttons for one conversation or draft, combining the writing actions with marking and
 * filing. The order of the result matters: `MainAction` shows only the first action, while
 * `MessageMenu` shows the whole list. Filing ends in `settle`, as discarding a draft does, whereas
 * marking leaves the conversation where it is.
 */
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import type { ConversationEntry } from '@/services/member/messages';
import { ARCHIVE, isUnread, keyOf, SENT } from '../conversations';
import { messages } from '../state';
import { useReport } from '../useReport';
import { archiveConversation } from './conversationActions';
import { markConversation } from './readMarks';
import { answersEnded, takesReply } from './rules';
import { useFolderEvents } from './useFolderEvents';
import { useWritingActions } from './useWritingActions';

/** The available actions for a conversation or a draft. `onGone` is called when it has left its folder. */
export function useMessageActions(entry: ConversationEntry, onGone?: () => void) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { changeNotKnown } = useTexts('general');
  const report = useReport();
  const { isInFolder, count } = useFolderEvents();
  // Marks are written to the saved list, so its record is preferred to `entry`, which may still
  // hold the old mark. The selector builds a new object each time, hence `shallowEqual`.
  const { folder, isNew } = useSelector((root: object) => {
    const { selectedIndexProp, savedConversations } = messages.read(root);
    const listed = savedConversations.find(other => keyOf(other.message) === keyOf(entry.message));
    return { folder: selectedIndexProp, isNew: isUnread((listed ?? entry).message) };
  }, shallowEqual);
  const settle = (isChanged: boolean) => (isChanged ? onGone?.() : showAlert({ message: texts.notChanged }));
  const { reply, edit, discard } = useWritingActions(entry, settle);
  const { message } = entry;
  // Must stay below the hooks, which have to run on every render.
  if (message.draftid) return answersEnded(message) ? [discard] : [edit, discard];

  // The sender decides the names when moving back: a member's message gives `MOVE_TO_SENT` and
  // `msg_move_sent`.
  const file = async (isArchived: boolean) => {
    const place = message.from === 'Member' ? 'SENT' : 'INBOX';
    report(isArchived ? 'ARCHIVE' : `MOVE_TO_${place}`);
    if (isArchived) count('msg_save', { msg_plan: message.planName, msg_topic: message.topic });
    else count(`msg_move_${place.toLowerCase()}`);
    const outcome = await archiveConversation(store, message, isArchived);
    // Without an answer, nobody knows whether the change was made, so neither success nor failure
    // is claimed. A void outcome stays silent.
    if (outcome.ended === 'failed' && outcome.isUnanswered) showAlert({ message: changeNotKnown });
    else if (outcome.ended !== 'void') settle(outcome.ended === 'succeeded');
  };
  const mark = (isRead: boolean) => {
    // On the conversation's own page, both actions have the same name.
    if (!isInFolder) report('MARK_AS_UNREAD');
    else if (!isRead) report('MARK_AS_UNREAD', 'INBOX');
    count(isRead ? 'msg_open_read' : 'msg_open_unread');
    // Not awaited, because the new mark is visible immediately.
    void markConversation(store, message, isRead);
  };
  // `isNew` is also the value to save: an unread conversation offers "mark as read" and calls
  // `mark(true)`.
  const marking = { title: isNew ? texts.markRead : texts.markUnread, onPress: () => mark(isNew) };
  const filing =
    folder === ARCHIVE
      ? { title: texts.moveBack, onPress: () => file(false) }
      : { title: texts.archiveIt, onPress: () => file(true) };
  // Members' own messages can't be unread.
  return [...(takesReply(entry) ? [reply] : []), ...(folder === SENT ? [] : [marking]), filing];
}
