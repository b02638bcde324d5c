import type { ChatDevice, ChatReply, ChatSessionRequest } from '../chat/assistant';
import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('member');

export interface MemberCheck {
  contractId: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string;
}

/** The service refuses in the body, whatever the status of the answer. */
interface Refusal {
  validation?: 'failed' | string;
  statusCode?: string | number;
  errMessage?: string;
}

export interface CheckedMember extends Refusal {
  data?: { customerId: string; contractId: string; dateOfBirth: string }[];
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

/** What the virtual assistant asks the member's own back end. */
export const chatOperations = {
  chatBotTrackerHistory: post<ChatSessionRequest, ChatReply>(
    '/mobile/chatbot/trackerHistory?{tx}',
    'request',
  ),
  chatBotIdCardPdfContent: post<Record<string, unknown>, Envelope<unknown>>(
    '/mobile/chatbot/idCardPdf?{tx}',
    'request',
  ),
  chatBotMemberValidate: post<MemberCheck, CheckedMember>(
    '/mobile/chatbot/validateMember?{tx}',
    eachSent('contractId', 'dateOfBirth'),
  ),
  chatBotSupportSurvey: post<SupportSurveyRequest, Refusal & { data?: { val: unknown }[] }>(
    '/mobile/chatbot/supportSurvey?{tx}',
    'request',
  ),
  /** Greets the assistant to see that it answers. */
  chatBotApi: operationsOf('chat').post<unknown, ChatReply>('/conversation', {
    message: 'Hello',
    language: 'EN',
  }),
} satisfies Record<string, Operation>;
