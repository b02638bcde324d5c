import { type Operation, operationsOf } from '../operation';
import type { Envelope, ServiceResponse } from '../response';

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
  transaction?: string;
}

export interface ChatConversationRequest {
  tenantId: string;
  companyCode: string;
  source: string;
  isOrvStatus: boolean;
  segment: string;
  sub_segment: string;
  sub_sub_segment: string;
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
  transaction?: string;
}

export interface ChatTemplate {
  template_type: string;
  val: string;
  metaInfo?: unknown;
}

export type ChatReplyItem =
  { type: 'text'; val: string | { text: string } } | { type: 'template'; val: { payload: ChatTemplate } };

export type ChatReply = Envelope<ChatReplyItem[]>;

/** The virtual assistant's own service. */
export const assistantOperations = {
  chatbotInit: post<ChatSessionRequest, Envelope<{ val?: { conversationSessionId?: string } }[]>>(
    '/initsession',
    'request',
  ),
  chatBot: post<ChatConversationRequest, ChatReply>('/conversation', 'request'),
  /** The conversation so far as a PDF in Base64 text. */
  chatBotTranscript: get<{ sessionId: string; utcOffSet: string | number }, string>(
    '/printChatHistory?{tx}&sessionId={sessionId}&utcOffset=-{utcOffSet}',
  ),
  trackFailure: post<ServiceResponse, unknown>('/member/track', {
    eventList: ({ responseURL, status }) => [
      { name: responseURL?.split('?')[0], status, isError: true, date: new Date().toISOString() },
    ],
  }),
} satisfies Record<string, Operation>;
