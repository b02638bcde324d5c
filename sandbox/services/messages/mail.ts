/*
 * Serves the mail screens from the same conversations as the message center, in another shape.
 * Lists come from `pageOf` and single conversations from `detailsOf`, and both are rearranged here
 * into threads and messages. Status changes, deletions and replies act on the shared conversation,
 * so they also show in the message center.
 */
import { type MessageThread, mailOperations } from '../../../src/services/member/mail';
import { type Asking, answer } from '../../answering';
import { pageOf } from '../../messages/folders';
import { conversationIn, letterBoxOf } from '../../messages/letterBox';
import { newId } from '../../messages/newId';
import { reply } from '../../messages/post';
import { detailsOf, fileFor } from '../../messages/records';

/**
 * The whole folder is asked for at once. The end is one below the largest safe integer, so adding
 * one to it still gives an exact number.
 */
const WHOLE_FOLDER = [0, Number.MAX_SAFE_INTEGER - 1] as const;

function threadsOf(inbox: boolean, sort: string | null | undefined, asking: Asking): MessageThread[] {
  const folder = {
    convMode: inbox ? 'inbox' : 'sent',
    deleteIndicator: 'No',
    messagesRange: WHOLE_FOLDER,
    isConversationsAccumulated: true,
    isPreviewPaneDataRequired: false,
    isCallFromDashboard: false,
  };
  // The conversation's ID doubles as message ID. `read` can be a boolean or a word, so both true
  // and 'yes' become true and everything else false. Without a sort by topic, the order is that of
  // `pageOf`.
  const threads = pageOf(folder, asking).conversations.map(({ message }) => ({
    message: {
      ...message,
      messageid: message.caseId,
      category: message.topic ?? '',
      read: message.read === true || message.read === 'yes',
    },
  }));
  if (sort === 'topic')
    threads.sort((one, other) => one.message.category.localeCompare(other.message.category));
  return threads;
}

interface Changes {
  updateTaskConversationDetailsList?: { caseId: string }[];
  mcMessageData?: Changes;
}

/** Some versions of the app wrap the changes in another object. */
function changed(request: unknown, asking: Asking) {
  const { mcMessageData, ...bare } = request as Changes;
  const [asked] = (mcMessageData ?? bare).updateTaskConversationDetailsList ?? [];
  return conversationIn(asking, asked?.caseId);
}

answer(mailOperations, {
  getMessagesParent: call => ({ threads: threadsOf(call.request.inbox, call.request.srt, call) }),
  getMessageDetails: call => {
    // Older screens send one of the two IDs of a conversation.
    const id = call.request.caseid ?? call.request.msgid?.replace(/^C-/, '');
    const { message, threadDetails } = detailsOf(conversationIn(call, id), call);
    const letters = threadDetails?.thread?.replies ?? [];
    // Each letter's own fields override those of the conversation, but all letters share the
    // conversation's ID.
    const messages = letters.map(letter => ({
      ...message,
      ...letter.message,
      messageid: message.caseId,
      read: true,
    }));
    return { threadDetails: { thread: { attachments: threadDetails?.attachments ?? [], messages } } };
  },
  putMessageStatus: call => {
    changed(call.request, call).readUntil = Date.now();
    return {};
  },
  deleteMessage: call => {
    changed(call.request, call).isArchived = true;
    return {};
  },
  getCaseId: call => {
    // The result isn't needed: this call is here so that somebody without access to the letter box
    // is refused before getting an ID.
    letterBoxOf(call);
    return { data: { caseId: newId('conversation') } };
  },
  replyMessage: call => {
    const { caseId, message, attachments } = call.request;
    reply(conversationIn(call, caseId), message, attachments, call);
    return { responseCode: 'MCS000' };
  },
  getAttachment: fileFor,
  getAttachmentFileMetaData: fileFor,
});
