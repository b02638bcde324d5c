/*
 * Lists conversations, counts unread ones, and marks them as read, unread or archived. Both update
 * requests end in `change`, which edits the conversation found in the letter box directly.
 */
import { type ConversationUpdate, messageOperations } from '../../../src/services/member/messages';
import { type Asking, answer } from '../../answering';
import { pageOf } from '../../messages/folders';
import { conversationIn, countUnread, isUnread } from '../../messages/letterBox';
import { detailsOf, fileFor } from '../../messages/records';

const DONE = { responseCode: 'MCS000' };

/**
 * Only the first entry of the list is applied. An indicator that is missing leaves its part of the
 * conversation as it was.
 */
function change({ updateTaskConversationDetailsList: [asked] }: ConversationUpdate, asking: Asking) {
  const conversation = conversationIn(asking, asked?.caseId);
  if (asked?.deleteIndicator) conversation.isArchived = asked.deleteIndicator === 'Yes';
  if (asked?.readIndicator === true) conversation.readUntil = Date.now();
  // Moves the mark to 1 ms before the plan's newest letter that has already arrived: with letters
  // at 1000 and 5000, it becomes 4999. A conversation that is already unread is skipped, because
  // the mark could move forward past older unread letters.
  if (asked?.readIndicator === false && !isUnread(conversation)) {
    const newest = conversation.letters.findLast(({ by, time }) => by === 'plan' && time <= Date.now());
    conversation.readUntil = (newest?.time ?? 0) - 1;
  }
  return DONE;
}

answer(messageOperations, {
  getMessageCenterInit: () => DONE,
  // The home uses the same request to find out whether there are unread messages.
  getConversations: call => ({ data: pageOf(call.request, call) }),
  getReadUnreadCount: call => ({ data: { unreadCount: countUnread(call) } }),
  getConversationDetails: call => ({ data: detailsOf(conversationIn(call, call.request.caseId), call) }),
  getConversationId: call => ({
    data: { conversationId: `C-${conversationIn(call, call.request.caseId).id}` },
  }),
  putUpdateConversation: call => change(call.request, call),
  putArchiveConversation: call =>
    change((call.request as unknown as { mcMessageData: ConversationUpdate }).mcMessageData, call),
  postFile: fileFor,
  postFileMetadata: fileFor,
});
