/*
 * Describes the requests of the older message screens: listing threads, opening one, marking or
 * deleting it, replying, and handling files. Most send the caller's object unchanged, so the types
 * here are the exact shape of the body. The reply is the exception, because its body gains a
 * transaction id on the way out.
 */
import { type Operation, operationsOf } from '../operation';
import type { Confirmation, Envelope } from '../response';
import type { OlderFileReference } from './compose';
import type { AttachedFile, FileQuestion, StoredFile } from './messages';

const { get, post, put } = operationsOf('member');

export interface FolderRequest {
  /** False for the folder of sent messages. */
  inbox: boolean;
  srt?: string | null;
  srtmode: string;
}

export interface MessageThread {
  message: {
    messageid: string;
    conversationId?: string;
    caseId?: string;
    taskId?: string;
    topic?: string;
    subject?: string;
    /** The topic. Some end with "XXX" and a code. */
    category?: string;
    read?: boolean;
    from?: string;
    createtimestamp?: string;
    message?: string;
    status?: string;
    taskTypeId?: string;
  };
}

/**
 * Inherits the folder fields, so `inbox` and `srtmode` are required even when a single thread is
 * opened.
 */
export interface ThreadRequest extends FolderRequest {
  msgid?: string;
  category?: string;
  caseid?: string;
}

interface OlderThread {
  attachments: StoredFile[];
  /** Newest first. */
  messages: MessageThread['message'][];
}

interface ThreadChanges {
  category?: string;
  /**
   * The caller must supply this id, since status changes and deletions go out as given.
   */
  transactionId: string;
  updateTaskConversationDetailsList: {
    caseId: string;
    /**
     * Spelled with a capital "ID", unlike `conversationId` in a thread's message, so the value has
     * to be copied across by name.
     */
    conversationID: string;
    deleteIndicator: string | null;
    readIndicator: string;
    taskId?: string;
  }[];
}

/**
 * Either form is accepted, wrapped with a version or bare. Nothing converts one into the other, so
 * the caller's choice is what the service receives.
 */
type ThreadUpdate = { mcMessageData: ThreadChanges; version: 'V1' } | ThreadChanges;

/**
 * Has no transaction id: the operation spreads the reply first and then adds a new one, which
 * would replace any that came with the object.
 */
export interface OlderReply {
  attachments: OlderFileReference[];
  caseId: string;
  message: string;
  claimNumber: string | null;
  taskId?: string;
  status?: string;
  taskTypeId?: string;
}

/** The message centre's requests for its older screens. */
export const mailOperations = {
  getMessagesParent: post<FolderRequest, { threads: MessageThread[] }>(
    'messagecentersvc/getMessages?{tx}',
    'request',
  ),
  getMessageDetails: post<ThreadRequest, { threadDetails: { thread: OlderThread } }>(
    'messagecentersvc/getMessageDetails?{tx}',
    'request',
  ),
  putMessageStatus: put<ThreadUpdate, unknown>('messagecentersvc/updateMessageStatus?{tx}', 'request'),
  deleteMessage: put<ThreadUpdate, unknown>('messagecentersvc/deleteMessage?{tx}', 'request'),
  getCaseId: get<void, Envelope<{ caseId: string }>>('messagecentersvc/getCaseId?{tx}'),
  replyMessage: post<OlderReply, Confirmation>(
    'messagecentersvc/replyMessage?{tx}',
    (reply, { newTransactionId }) => ({ ...reply, transactionId: newTransactionId() }),
  ),
  getAttachment: post<FileQuestion, AttachedFile>('messagecentersvc/getAttachment?{tx}', 'request'),
  /** Registers an uploaded file, or fetches a stored one. */
  getAttachmentFileMetaData: post<FileQuestion, AttachedFile>(
    'messagecentersvc/getAttachmentMetadata?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
