import { eachSent } from '../fields';
import { type Made, type Operation, operationsOf, transactionFragment } from '../operation';
import type { Envelope, ServiceResponse } from '../response';
import type { ChatReply } from './reply';

const { get, post } = operationsOf('chat');

export interface ChatDevice {
  deviceId: string;
  manufacturer: string;
  model: string;
  os: string;
  osVersion: string;
  appVersion: string;
}

export interface ChatSessionRequest {
  user_type: string;
  user_experience_type: string;
  plan_type: string;
  sessionId: string;
  message: string;
  device: ChatDevice;
  priorityCode: string;
  keycode: string;
}

export interface ChatConversationRequest {
  tenantId: string;
  companyCode?: string;
  source: string;
  isOrvStatus: boolean;
  segment: string;
  sub_segment?: string;
  sub_sub_segment?: string;
  /** Only of the older conversation. */
  priorityCode?: string;
  keycode?: string;
  memberId: string;
  sessionId: string;
  sender: string;
  UiCustomData?: unknown;
  guestPayData?: unknown;
  apoSetupData?: unknown;
  message: string;
  ip: string;
  device: ChatDevice;
  language: string;
}

interface TranscriptRequest {
  sessionId: string;
  /** In minutes, positive west of Greenwich, as devices count. The service expects the opposite sign. */
  utcOffSet: number;
}

/** Each request also has its transaction id in the body, with the tenant. */
export const transaction: Made<unknown> = (_request, { newTransactionId }) =>
  transactionFragment(newTransactionId());

export const sessionFields = {
  ...eachSent<ChatSessionRequest>(
    'user_type',
    'user_experience_type',
    'plan_type',
    'sessionId',
    'message',
    'device',
    'priorityCode',
    'keycode',
  ),
  transaction,
};

/** Sent in this order. Fields that a message doesn't have are left out. */
export const conversationFields = eachSent<ChatConversationRequest>(
  'tenantId',
  'companyCode',
  'source',
  'isOrvStatus',
  'segment',
  'sub_segment',
  'sub_sub_segment',
  'priorityCode',
  'keycode',
  'memberId',
  'sessionId',
  'sender',
  'UiCustomData',
  'guestPayData',
  'apoSetupData',
  'message',
  'ip',
  'device',
  'language',
);

/** The virtual assistant's own service. */
export const assistantOperations = {
  chatbotInit: post<ChatSessionRequest, ChatReply>('/initsession', sessionFields),
  chatBot: post<ChatConversationRequest, ChatReply>('/conversation', { ...conversationFields, transaction }),
  /** The conversation so far as a PDF in Base64 text. */
  chatBotTranscript: get<TranscriptRequest, string | Envelope<string>>(
    '/printChatHistory?{tx}&sessionId={sessionId}',
    { utcOffset: ({ utcOffSet }) => -utcOffSet },
    { answersText: 'plain' },
  ),
  trackFailure: post<ServiceResponse, unknown>('/member/track', {
    eventList: ({ responseURL, status }) => [
      { name: responseURL?.split('?')[0], status, isError: true, date: new Date().toISOString() },
    ],
  }),
} satisfies Record<string, Operation>;
