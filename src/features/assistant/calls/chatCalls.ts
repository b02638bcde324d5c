import { assistantOperations } from '@/services/chat/assistant';
import { type CheckedMember, chatOperations, type SupportSurveyRequest } from '@/services/member/chat';
import type { ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { failureText } from './failures';

const failedTo = (what: string) => (response: ServiceResponse) =>
  failureText(response, `Oops! An error occurred in ${what}.`);

export const chatCalls = {
  chatbotInit: {
    request: 'chatbotInitRequest',
    success: 'chatbotInitSuccess',
    failure: 'chatbotInitFailure',
    keys: ['chatbotInitFetching', 'chatbotInitSuccess', 'chatbotInitError'],
    service: assistantOperations.chatbotInit,
    fails: failedTo('starting the conversation'),
  },
  chatbotTrackerHistory: {
    request: 'chatbotTrackerHistoryRequest',
    success: 'chatbotTrackerHistorySuccess',
    failure: 'chatbotTrackerHistoryFailure',
    keys: [null, null, null],
    service: chatOperations.chatBotTrackerHistory,
    fails: failedTo('loading the conversation'),
  },
  chatBot: {
    request: 'actionChatBotRequest',
    success: 'actionChatBotSuccess',
    failure: 'actionChatBotFailure',
    keys: ['chatBotFetching', 'chatBotSuccess', 'chatBotError'],
    service: assistantOperations.chatBot,
    // Each question gets its own answer, even if an earlier one is still open.
    sideBySide: true,
    fails: failedTo('asking the assistant'),
  },
  chatbotIdCardDownload: {
    request: 'chatbotIdCardRequest',
    success: 'chatbotIdCardSuccess',
    failure: 'chatbotIdCardFailure',
    keys: [null, null, null],
    service: chatOperations.chatBotIdCardPdfContent,
    fails: failedTo('loading the ID card'),
  },
  chatBotSaveTranscript: {
    request: 'chatbotTranscriptRequest',
    success: 'chatbotTranscriptSuccess',
    failure: 'chatbotTranscriptFailure',
    keys: [
      'TranscriptFectching',
      'chatbotTranscriptSuccess',
      'chatbotTranscriptError',
      'chatbotTranscriptRequest',
    ],
    service: assistantOperations.chatBotTranscript,
    // If a conversation can't be loaded, an earlier one must not be shown instead.
    writes: 'sets',
    fails: (response: ServiceResponse) =>
      failureText(response, 'Oops! An error occurred in get Transcript and now redirected.'),
  },
  chatBotMemberValidateMember: {
    request: 'actionChatBotMemberValidateRequest',
    success: 'actionChatBotMemberValidateSuccess',
    failure: 'actionChatBotMemberValidateFailure',
    keys: [null, null, null],
    types: {} as { payload: MemberValidateRequest; result: CheckedMember; failure: string },
  },
  chatbotSupportSurvey: {
    request: 'actionChatBotSupportSurveyRequest',
    success: 'actionChatBotSupportSurveySuccess',
    failure: 'actionChatBotSupportSurveyFailure',
    keys: [null, null, null],
    types: {} as { payload: SurveyRequest; result: unknown; failure: string },
  },
  // Requests by the templates, which read the answers themselves.
  getProviderDetails: {
    request: 'chatProviderDetailsRequest',
    success: 'chatProviderDetailsSuccess',
    failure: 'chatProviderDetailsFailure',
    keys: [
      'chatProviderDetailsFetching',
      'chatProviderDetails',
      'chatProviderDetailsError',
      'chatProviderDetailsRequest',
    ],
    service: chatOperations.getProviderDetails,
    sideBySide: true,
  },
  getStatementBytes: {
    request: 'chatStatementBytesRequest',
    success: 'chatStatementBytesSuccess',
    failure: 'chatStatementBytesFailure',
    keys: [null, null, null],
    service: chatOperations.getStatementBytes,
    sideBySide: true,
  },
  getPhysicianPass: {
    request: 'chatPhysicianPassRequest',
    success: 'chatPhysicianPassSuccess',
    failure: 'chatPhysicianPassFailure',
    keys: [null, null, null],
    service: chatOperations.getPhysicianPass,
    gives: ({ data }) => data?.data?.image ?? null,
    sideBySide: true,
  },
} as const satisfies Record<string, Call>;

/** The member whose premium another person wants to pay. */
export interface GuestPayMember {
  customerId?: string;
  contractId?: string;
  dateOfBirth?: string;
  isSpouse?: boolean;
}

interface MemberValidateRequest {
  contractId: string;
  /** "YYYY-MM-DD" */
  dateOfBirth: string;
  onSuccess: (member: GuestPayMember) => void;
  /** Receives the service's own code if it doesn't know the member, or a text for other failures. */
  onFailure: (reason: unknown) => void;
}

interface SurveyRequest {
  req: SupportSurveyRequest;
  /** Receives the survey, or the text that ends it. */
  onSuccess: (survey: unknown) => void;
  onFailure: (reason: string) => void;
}
