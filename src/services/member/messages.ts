import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Confirmation, Envelope } from '../response';
import type { AcceptedAttachment, AttachmentReference } from './compose';
import type { ConversationsRequest } from './session';

const { get, post, put } = operationsOf('member');

/** A file that the back end stores for a message: as returned after the upload, or as sent with a message. */
export type StoredFile = AcceptedAttachment | AttachmentReference;

/** "yes" or "No", but true or false for the category "Notification". */
type ReadMark = 'yes' | 'No' | boolean;

/** A conversation in a folder. Drafts also have the fields of the message being written. */
export interface ConversationRecord {
  caseId: string;
  conversationId: string;
  taskId: string;
  category: 'Notification' | 'Email Notification' | string;
  read: ReadMark;
  from?: 'Member' | string;
  subject?: string;
  topic?: string;
  topicid?: string;
  planName?: string;
  status?: 'OPEN' | string;
  /** Eastern time, such as "2024-03-05 14:07:09.123". */
  createtimestamp?: string;
  attachmentIndicator?: string | boolean;
  draftid?: string;
  /** May contain markup. */
  message?: string;
  plantype?: string;
  claimnumber?: string;
  attachmentsdata?: StoredFile[];
  editdraftmode?: 'reply' | 'compose';
  memberfirstname?: string;
  memberlastname?: string;
  /** The conversation that a drafted reply answers. */
  originalThread?: Thread;
}

/** A message in a conversation, from the member or the plan. */
export interface ThreadMessage {
  from?: 'Member' | string;
  createtimestamp?: string;
  /** May contain markup. */
  message?: string;
  status?: string;
  attachments?: StoredFile[];
}

export interface Thread {
  message?: { read?: ReadMark };
  /** Newest first. */
  replies?: { message: ThreadMessage }[];
}

/** The rest of a conversation's data. For a draft, the draft's own fields. */
export interface ThreadDetails {
  thread?: Thread;
  plantype?: string;
  claimnumber?: string;
  topicid?: string;
  topic?: string;
  message?: string;
  subject?: string;
  attachments?: StoredFile[];
  attachmentsdata?: StoredFile[];
  draftid?: string;
  caseid?: string;
  category?: string;
  conversationId?: string;
  taskid?: string;
  tasktypeid?: string;
}

export interface ConversationEntry {
  message: ConversationRecord;
  threadDetails?: ThreadDetails;
}

type ConversationQuestion = Pick<ConversationRecord, 'caseId' | 'conversationId' | 'taskId' | 'category'>;

export interface ConversationPage {
  totalListCount: number;
  conversations: ConversationEntry[];
  hasUnreadMessages?: boolean;
}

export interface ConversationUpdate {
  category: string;
  updateTaskConversationDetailsList: {
    caseId: string;
    conversationId: string;
    taskId: string;
    readIndicator?: boolean;
    deleteIndicator?: 'Yes' | 'No';
  }[];
}

/** The request for a stored file. */
export interface FileQuestion {
  attachmentId: string;
  fileName: string;
  sourceSystem: 'RAZE';
}

export interface AttachedFile {
  /** Base64 text. */
  content: string;
  contentInfo: { id?: string; rcvdDttm?: string; fileType: string };
}

const CONVERSATIONS =
  'messagecentersvc/getConversations?{tx}&isConversationsAccumulated={isConversationsAccumulated}&isPreviewPaneDataRequired={isPreviewPaneDataRequired}&isCallFromDashboard={isCallFromDashboard}';

/** Reading the message centre's folders, and organising their conversations. */
export const messageOperations = {
  getMessageCenterInit: post<Record<string, unknown>, unknown>('messagecentersvc/init?{tx}', 'request'),
  getConversations: post<ConversationsRequest, Envelope<ConversationPage>>(
    CONVERSATIONS,
    eachSent('convMode', 'deleteIndicator', 'messagesRange', 'searchText'),
  ),
  getMessageCenterNotification: post<ConversationsRequest, Envelope<Partial<ConversationPage>>>(
    CONVERSATIONS,
    eachSent('convMode', 'deleteIndicator'),
  ),
  getReadUnreadCount: get<{ inbox: boolean; unreadCount: boolean }, Envelope<{ unreadCount: number }>>(
    'messagecentersvc/getReadUnreadCount?{tx}&inbox={inbox}&unreadCount={unreadCount}',
  ),
  getConversationDetails: post<ConversationQuestion, Envelope<ConversationEntry>>(
    'messagecentersvc/getConversationDetails?{tx}',
    'request',
  ),
  getConversationId: post<{ caseId: string }, Envelope<{ conversationId: string }>>(
    'messagecentersvc/getConversationId?{tx}',
    'request',
  ),
  putUpdateConversation: put<ConversationUpdate, unknown>(
    'messagecentersvc/updateConversation?{tx}',
    'request',
  ),
  putArchiveConversation: put<ConversationUpdate, Confirmation>('messagecentersvc/archiveConversation?{tx}', {
    mcMessageData: request => request,
  }),
  postFile: post<FileQuestion, AttachedFile>('messagecentersvc/getFile?{tx}', 'request'),
  postFileMetadata: post<FileQuestion, AttachedFile>('messagecentersvc/getFileMetadata?{tx}', 'request'),
} satisfies Record<string, Operation>;
