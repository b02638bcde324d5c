import {
  type ChatConversationRequest,
  type ChatDevice,
  type ChatSessionRequest,
  conversationFields,
  sessionFields,
  transaction,
} from '../chat/assistant';
import type { ChatReply, DirectReply } from '../chat/reply';
import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('member');

export interface MemberCheck {
  contractId: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string;
}

/** The service reports a refusal in the body, whatever the HTTP status. */
interface Refusal {
  validation?: 'failed' | string;
  statusCode?: string | number;
  errMessage?: string;
}

export interface CheckedMember extends Refusal {
  data?: { customerId?: string; contractId: string; dateOfBirth: string }[];
  isSpouse?: boolean;
}

export interface SupportSurveyRequest {
  device: ChatDevice;
  sessionId: string;
  actionType: string;
  selfServiceId?: string;
  done: boolean;
  responses: Record<string, Record<string, { selected: true }>>;
}

interface PcpPassRequest {
  fileType: 'base64';
  cardType: 'pcp';
  wcag: { primaryCareProvider?: string; address?: string; phone?: string };
}

/** The virtual assistant's requests to the member's own back end. */
export const chatOperations = {
  chatBotTrackerHistory: post<ChatSessionRequest, ChatReply>(
    '/mobile/chatbot/trackerHistory?{tx}',
    sessionFields,
  ),
  chatBotIdCardPdfContent: post<Record<string, never>, Envelope<{ pdfBytes?: string }>>(
    '/mobile/chatbot/idCardPdf?{tx}',
    { transaction },
  ),
  chatBotMemberValidate: post<MemberCheck, CheckedMember>(
    '/mobile/chatbot/validateMember?{tx}',
    eachSent('contractId', 'dateOfBirth'),
  ),
  chatBotSupportSurvey: post<SupportSurveyRequest, Refusal & { data?: { val: unknown }[] }>(
    '/mobile/chatbot/supportSurvey?{tx}',
    'request',
  ),
  /** What a doctor's card requests in addition to the conversation. */
  getProviderDetails: post<ChatConversationRequest, DirectReply>(
    '/support/conversation?platform=kore&{tx}',
    conversationFields,
  ),
  getStatementBytes: post<ChatConversationRequest, DirectReply>(
    '/support/byteStream?platform=kore&{tx}',
    conversationFields,
  ),
  /** A pass for the phone's wallet with the name of the member's doctor. */
  getPhysicianPass: post<PcpPassRequest, Envelope<{ image?: string }>>('/support/wallet?{tx}', 'request'),
  /** Sends the assistant a greeting to check that it responds. */
  chatBotApi: operationsOf('chat').post<unknown, ChatReply>('/conversation', {
    message: 'Hello',
    language: 'EN',
  }),
} satisfies Record<string, Operation>;
