import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { ConversationEntry } from '@/services/member/messages';
import { ask } from '@/slices/flowMiddleware';
import { archiveConversation, markConversation } from '../../conversationActions';
import { isUnread, without } from '../../conversations';
import { closedDraft } from '../../drafts';
import { isDone } from '../../letters';
import type { layouts } from '../../screens';
import { messages } from '../../state';
import { useReport } from '../../useReport';
import { editActions } from '../../written';

const { actions } = messages;
const ARCHIVE = 3;

/** Notices and mails from the plan take no answer, nor does what has ended. */
export const takesReply = ({ message }: ConversationEntry) =>
  message.status?.toUpperCase() === 'OPEN' &&
  !['Email Notification', 'Notification'].includes(message.category);

/** What can be done with a conversation, or with a draft. `onGone` is told when it has left its folder. */
export function useMessageActions(entry: ConversationEntry, onGone?: () => void) {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  const { cancel } = useTexts('general');
  const report = useReport();
  const { navigate } = useModule<typeof layouts.redesign>();
  const folder = useSelector((root: object) => messages.read(root).selectedIndexProp);
  const { message, threadDetails } = entry;
  const { caseid, taskid, tasktypeid } = threadDetails ?? {};
  const written = { ...message, caseid, taskid, tasktypeid };

  const settle = (isChanged: boolean) => (isChanged ? onGone?.() : showAlert({ message: texts.notChanged }));
  const file = async (isArchived: boolean) => {
    const isOwn = message.from === 'Member';
    const place = isOwn ? 'SENT' : 'INBOX';
    report(isArchived ? 'ARCHIVE' : `MOVE_TO_${place}`);
    if (isArchived) sendEvent('msg_save', { msg_plan: message.planName, msg_topic: message.topic });
    else sendEvent(`msg_move_${place.toLowerCase()}`, {});
    const { ended } = await archiveConversation(store, message, isArchived);
    if (ended !== 'void') settle(ended === 'succeeded');
  };
  const mark = (isRead: boolean) => {
    report(isRead ? 'MARK_AS_READ' : 'MARK_AS_UNREAD', 'INBOX');
    sendEvent(isRead ? 'msg_open_read' : 'msg_open_unread', {});
    return markConversation(store, message, isRead);
  };
  const reply = () => {
    report('REPLY');
    store.dispatch(actions.actionClearCompose());
    navigate('composeMessage', { answered: written });
  };
  const edit = () => {
    report('EDIT');
    for (const action of editActions(message)) store.dispatch(action);
    if (message.editdraftmode === 'reply') navigate('composeMessage', { answered: written });
    else navigate('composeFlow', { draft: written });
  };
  const discard = async () => {
    report('DISCARD');
    sendEvent('msg_discard', {});
    const outcome = await ask(store, actions.actionUpdateDraftRequest(closedDraft(message)));
    if (outcome.ended === 'void') return;
    const isGone = outcome.ended === 'succeeded' && isDone(outcome.answer);
    const { savedConversations } = messages.read(store.getState());
    if (isGone) store.dispatch(actions.actionSavedConversations(without(savedConversations, message)));
    settle(isGone);
  };
  const askToDiscard = () =>
    showAlert({
      message: texts.discardQuestion,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.discardDraft, onPress: () => void discard() },
      ],
    });

  if (message.draftid)
    return [
      { title: texts.editDraft, onPress: edit },
      { title: texts.discardDraft, onPress: askToDiscard },
    ];
  const isNew = isUnread(message);
  return [
    ...(takesReply(entry) ? [{ title: texts.reply, onPress: reply }] : []),
    { title: isNew ? texts.markRead : texts.markUnread, onPress: () => mark(isNew) },
    folder === ARCHIVE
      ? { title: texts.moveBack, onPress: () => file(false) }
      : { title: texts.archiveIt, onPress: () => file(true) },
  ];
}
