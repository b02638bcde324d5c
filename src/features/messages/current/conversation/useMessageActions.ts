/*
 * Decides which actions a conversation or draft offers, and carries them out. The list depends on
 * the entry, on the open folder and on whether the conversation is unread, and its order matters
 * because pages use the first action as their main button. Each action reports itself and then
 * changes the conversation through a call or opens a page for writing. Archiving, moving back and
 * discarding end in settle, which either tells the caller that the entry is gone or alerts that
 * nothing changed.
 */
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';
import { archiveConversation } from '../../conversationActions';
import { ARCHIVE, isUnread, keyOf, SENT } from '../../conversations';
import { closeDraft } from '../../draftCalls';
import { markConversation } from '../../readMarks';
import type { layouts } from '../../screens';
import { messages } from '../../state';
import { useReport } from '../../useReport';
import { useRoom } from '../../useRoom';
import { editActions } from '../../written';

const { actions } = messages;

/** Notices and mails from the plan take no answer, nor does what has ended. */
export const takesReply = ({ message }: ConversationEntry) =>
  message.status?.toUpperCase() === 'OPEN' &&
  !['Email Notification', 'Notification'].includes(message.category);

/** A drafted reply to a conversation that has ended meanwhile: it can't be sent any more. */
export const answersEnded = ({ originalThread }: ConversationRecord) =>
  originalThread?.replies?.[0]?.message?.status?.toLowerCase() === 'closed';

/** What can be done with a conversation, or with a draft. `onGone` is told when it has left its folder. */
export function useMessageActions(entry: ConversationEntry, onGone?: () => void) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { cancel } = useTexts('general');
  const report = useReport();
  const begin = useRoom();
  const { navigate, screen } = useModule<typeof layouts.redesign>();
  // The entry passed in may be older than the list, so the read mark is taken from the listed
  // conversation with the same key, and from the entry if none is listed. The selector builds a
  // new object each time; shallowEqual prevents a render for every unrelated change in the store.
  const { folder, isNew } = useSelector((root: object) => {
    const { selectedIndexProp, savedConversations } = messages.read(root);
    const listed = savedConversations.find(other => keyOf(other.message) === keyOf(entry.message));
    return { folder: selectedIndexProp, isNew: isUnread((listed ?? entry).message) };
  }, shallowEqual);
  const { message, threadDetails } = entry;
  const { caseid, taskid, tasktypeid } = threadDetails ?? {};
  // The ids come from the thread details and are undefined without them. Being spread last, they
  // replace fields of the same name in the message.
  const written = { ...message, caseid, taskid, tasktypeid };

  const isInFolder = screen === 'messageHome';
  /** Only folders count what is done with their conversations. */
  const count = (event: string, about = {}) => {
    if (isInFolder) sendEvent(event, about);
  };
  const settle = (isChanged: boolean) => (isChanged ? onGone?.() : showAlert({ message: texts.notChanged }));
  const file = async (isArchived: boolean) => {
    // Moving back is named after the place the letter returns to: one from the member gives
    // MOVE_TO_SENT and msg_move_sent, any other MOVE_TO_INBOX and msg_move_inbox.
    const isOwn = message.from === 'Member';
    const place = isOwn ? 'SENT' : 'INBOX';
    report(isArchived ? 'ARCHIVE' : `MOVE_TO_${place}`);
    if (isArchived) count('msg_save', { msg_plan: message.planName, msg_topic: message.topic });
    else count(`msg_move_${place.toLowerCase()}`);
    const { ended } = await archiveConversation(store, message, isArchived);
    // An end of 'void' is neither success nor failure, so there is no alert and onGone isn't
    // called.
    if (ended !== 'void') settle(ended === 'succeeded');
  };
  // isRead is the state to be reached, not the present one. In a folder only marking as unread is
  // reported, while both directions are counted.
  const mark = (isRead: boolean) => {
    // Its own page has one name for both.
    if (!isInFolder) report('MARK_AS_UNREAD');
    else if (!isRead) report('MARK_AS_UNREAD', 'INBOX');
    count(isRead ? 'msg_open_read' : 'msg_open_unread');
    return markConversation(store, message, isRead);
  };
  const reply = () => {
    report('REPLY');
    if (!isInFolder)
      sendEvent('msg_send_reply', {
        msg_plan: threadDetails?.plantype,
        msg_topic: threadDetails?.topic,
        msg_attachments: threadDetails?.attachments?.length,
      });
    // Both steps wait until useRoom's function runs the callback. The conversation is put in the
    // store before the page that answers it opens.
    return begin(() => {
      store.dispatch(actions.actionDefaultMessageDetails(written));
      navigate('composeMessage', { answered: written });
    });
  };
  const edit = () => {
    report('EDIT');
    return begin(() => {
      // The draft's contents go into the store before either page opens. A drafted reply returns
      // to the page for answers, with its conversation; any other draft goes to the flow for new
      // messages.
      for (const action of editActions(written)) store.dispatch(action);
      if (message.editdraftmode === 'reply') navigate('composeMessage', { answered: written });
      else navigate('composeFlow', { draft: written });
    });
  };
  const discard = async () => {
    report('DISCARD');
    count('msg_discard');
    const isGone = await closeDraft(store, message);
    // undefined means there is no result to tell. Only true or false reaches settle.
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

  const discarding = { title: texts.discardDraft, onPress: askToDiscard };
  // Editing comes first so that it becomes the main button. If the conversation was closed
  // meanwhile, discarding is all that is left.
  if (message.draftid)
    return answersEnded(message) ? [discarding] : [{ title: texts.editDraft, onPress: edit }, discarding];
  // An open, unread inbox conversation gives reply, mark as read, archive; in the sent folder it
  // gives reply and archive. The mark action passes isNew as the state to reach: unread becomes
  // read, and read becomes unread.
  return [
    ...(takesReply(entry) ? [{ title: texts.reply, onPress: reply }] : []),
    // What the member has written themselves is no news.
    ...(folder === SENT
      ? []
      : [{ title: isNew ? texts.markRead : texts.markUnread, onPress: () => mark(isNew) }]),
    folder === ARCHIVE
      ? { title: texts.moveBack, onPress: () => file(false) }
      : { title: texts.archiveIt, onPress: () => file(true) },
  ];
}
