import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { ConversationsRequest } from './session';

const { get, post, put } = operationsOf('member');

/** One conversation of a folder. Drafts carry the fields of what is being written. */
export interface ConversationRecord {
  caseId: string;
  conversationId: string;
  taskId: string;
  category: 'Notification' | 'Email Notification' | string;
  /** "yes" or "No"; true or false for category "Notification". */
  read: 'yes' | 'No' | boolean;
  from?: 'Member' | string;
  subject?: string;
  topic?: string;
  topicid?: string;
  planName?: string;
  status?: 'OPEN' | string;
  createtimestamp?: string;
  attachmentIndicator?: string | boolean;
  draftid?: string;
  message?: string;
  plantype?: string;
  claimnumber?: string;
  attachmentsdata?: unknown[];
  editdraftmode?: 'reply' | 'compose';
}

export interface ConversationEntry {
  message: ConversationRecord;
  threadDetails?: Record<string, unknown>;
}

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

export interface AttachedFile {
  /** Base64 text. */
  content: string;
  contentInfo: { id?: string; rcvdDttm?: string; fileType: string };
}

const CONVERSATIONS =
  'messagecentersvc/getConversations?{tx}&isConversationsAccumulated={isConversationsAccumulated}&isPreviewPaneDataRequired={isPreviewPaneDataRequired}&isCallFromDashboard={isCallFromDashboard}';

/** Reading the message centre's folders and putting their conversations in order. */
export const messageOperations = {
  getMessageCenterInit: post<Record<string, unknown>, unknown>('messagecentersvc/init?{tx}', 'request'),
  getConversations: post<ConversationsRequest, Envelope<ConversationPage>>(
    CONVERSATIONS,
    eachSent('convMode', 'deleteIndicator', 'messagesRange'),
  ),
  getMessageCenterNotification: post<ConversationsRequest, Envelope<{ hasUnreadMessages?: boolean }>>(
    CONVERSATIONS,
    eachSent('convMode', 'deleteIndicator'),
  ),
  getReadUnreadCount: get<{ inbox: boolean; unreadCount: boolean }, unknown>(
    'messagecentersvc/getReadUnreadCount?{tx}&inbox={inbox}&unreadCount={unreadCount}',
  ),
  getConversationDetails: post<Record<string, unknown>, unknown>(
    'messagecentersvc/getConversationDetails?{tx}',
    'request',
  ),
  getConversationId: post<Record<string, unknown>, unknown>(
    'messagecentersvc/getConversationId?{tx}',
    'request',
  ),
  putUpdateConversation: put<ConversationUpdate, unknown>(
    'messagecentersvc/updateConversation?{tx}',
    'request',
  ),
  putArchiveConversation: put<ConversationUpdate, unknown>('messagecentersvc/archiveConversation?{tx}', {
    mcMessageData: request => request,
  }),
  postFile: post<Record<string, unknown>, unknown>('messagecentersvc/getFile?{tx}', 'request'),
  postFileMetadata: post<Record<string, unknown>, AttachedFile>(
    'messagecentersvc/getFileMetadata?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
