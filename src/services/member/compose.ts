import type { SentFile } from '../body';
import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Confirmation, Envelope } from '../response';

const { get, post, put } = operationsOf('member');

export interface MessageTopic {
  gnInkeBusinessId: string;
  gnInkeTskTypeName: string;
  reasonCd?: string;
}

export interface AttachmentUpload {
  /** Base64 text. */
  content: string;
  fileName: string;
  fileType: string;
}

export interface AcceptedAttachment {
  status?: 'ACCEPTED' | string;
  id?: string;
  imageId?: string;
  fileName: string;
  processedDTTM?: string;
  createdTs?: string;
  /** Such as "1.5 KB". Added by the app. */
  readableSize?: string;
}

/** How an uploaded file is sent with a message. */
export interface AttachmentReference {
  createdTs: string;
  fileName: string;
  imageId: string;
  sourceSystem: 'raze';
}

export interface NewMessage {
  claimNumber: string;
  message: string;
  reasonCode: string;
  subject: string;
  plantype: string;
  topic: string;
  topicId: string;
  /** The person whom the message is about. */
  memberfirstname?: string;
  memberlastname?: string;
  uploadFileMetadata: AttachmentReference[];
}

/** A stored file in the form in which the older screens send it. */
export interface OlderFileReference {
  createdTs: string;
  fileName: string;
  imageId: string;
  sourceSystem: 'RAZE';
  claimNumber: string | null;
}

/** A new message in the form in which the older compose screen sends it. */
export interface OlderNewMessage {
  caseID?: string;
  claimNumber: string | null;
  message: string;
  sourceSystem: 'mobile';
  subject: string;
  topic: string;
  topicID: string;
  uploadFileMetadata: OlderFileReference[];
}

export interface Reply {
  attachments: AttachmentReference[];
  caseId: string;
  category?: string;
  conversationId?: string;
  convoMode: 'draft';
  message: string;
  taskId?: string;
  taskTypeId?: string;
}

export interface Draft {
  draftid?: string;
  caseid?: string;
  claimnumber?: string | null;
  taskid?: string;
  tasktypeid?: string;
  topic?: string;
  topicid?: string;
  subject?: string | null;
  message?: string | null;
  plantype?: string | null;
  memberfirstname?: string;
  memberlastname?: string;
  editdraftmode?: 'reply' | 'compose';
  attachmentsdata?: (AcceptedAttachment | AttachmentReference)[];
  status: 'open' | 'open/close' | 'close' | 'closed' | string;
}

interface ActiveContract {
  planName: string;
  relationships: { firstName: string; lastName: string }[];
}

/** A claim that a message can be about. */
export interface ClaimChoice {
  claimId: string;
  facility?: string;
  service?: string;
}

/** Writing a message: its possible topics, drafts, attachments, and sending. */
export const composeOperations = {
  getMessageTopics: get<Record<string, never>, Envelope<MessageTopic[]> & { topics: MessageTopic[] }>(
    'messagecentersvc/getMessageTopics?{tx}',
  ),
  getPlanInfo: post<
    Record<string, unknown>,
    Envelope<{ activeContracts: ActiveContract[]; inactiveContracts: ActiveContract[] }>
  >('messagecentersvc/getPlanInfo?{tx}', 'request'),
  getClaims: post<{ plantype?: string | null }, Envelope<ClaimChoice[]>>(
    'messagecentersvc/getClaims?{tx}',
    'request',
  ),
  sendMessage: post<NewMessage | OlderNewMessage, Confirmation>(
    'messagecentersvc/sendMessage?{tx}',
    (message, { newTransactionId }) =>
      'topicID' in message ? { ...message, transactionID: newTransactionId() } : message,
  ),
  postReplyConversation: post<Reply, Confirmation>('messagecentersvc/replyConversation?{tx}', 'request'),
  postSaveDraftMessage: post<Draft, Confirmation>('messagecentersvc/saveDraftMessage?{tx}', 'request'),
  putUpdateDraftMessage: put<Draft, Confirmation>('messagecentersvc/updateDraftMessage?{tx}', 'request'),
  addAttachment: post<AttachmentUpload, Envelope<AcceptedAttachment>>(
    'messagecentersvc/addAttachment?{tx}',
    eachSent('content', 'fileName', 'fileType'),
  ),
  /** For the older message centre: sends only the file, as a multipart body. */
  uploadFile: post<{ file: SentFile }, { id?: string; responsemessage?: string }>(
    'messagecentersvc/uploadFile?{tx}',
    eachSent('file'),
    { multipart: true },
  ),
} satisfies Record<string, Operation>;
