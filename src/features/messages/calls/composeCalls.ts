import type { SentFile } from '@/services/body';
import { type AttachmentUpload, composeOperations } from '@/services/member/compose';
import type { Call } from '@/slices/call';
import { quiet } from './rules';

/** A file for a message, in the format of the current or the older message centre. */
export type Upload = AttachmentUpload | { profile: SentFile };

/** Calls for the topics of messages, for drafts, and for sending. */
export const composeCalls = {
  getMessageTopics: {
    request: 'actionMessageTopicsRequest',
    success: 'actionMessageTopicsSuccess',
    failure: 'actionMessageTopicsFailure',
    keys: ['messageTopicsFetching', 'messageTopicsSuccess', 'messageTopicsError', 'messageTopicsRequest'],
    service: composeOperations.getMessageTopics,
    ...quiet,
  },
  getPlanInfo: {
    request: 'actionPlanInfoRequest',
    success: 'actionPlanInfoSuccess',
    failure: 'actionPlanInfoFailure',
    keys: ['planInfoFetching', 'planInfoSuccess', 'planInfoFailure', 'planInfoRequest'],
    service: composeOperations.getPlanInfo,
    ...quiet,
    passes: 'body',
  },
  getClaims: {
    request: 'actionGetClaimsRequest',
    success: 'actionGetClaimsSuccess',
    failure: 'actionGetClaimsFailure',
    keys: ['claimsFetching', 'claimsSuccess', 'claimsFailure', 'claimsRequest'],
    service: composeOperations.getClaims,
    ...quiet,
    passes: 'body',
  },
  sendMessage: {
    request: 'actionSendMessageRequest',
    success: 'actionSendMessageSuccess',
    failure: 'actionSendMessageFailure',
    keys: ['sendMessageFetching', 'sendMessageSuccess', 'sendMessageError'],
    service: composeOperations.sendMessage,
    writes: 'adds',
    ...quiet,
    passes: 'ok+confirmed',
  },
  postReplyConversation: {
    request: 'actionReplyConversationRequest',
    success: 'actionReplyConversationSuccess',
    failure: 'actionReplyConversationFailure',
    keys: [
      'replyConversationFetching',
      'replyConversationSuccess',
      'replyConversationFailure',
      'replyConversationRequest',
    ],
    service: composeOperations.postReplyConversation,
    writes: 'adds',
    shownBy: 'actionGetConversationDetailsSuccess',
    ...quiet,
    passes: 'ok+confirmed',
  },
  postSaveDraftMessage: {
    request: 'actionSaveDraftRequest',
    success: 'actionSaveDraftSuccess',
    failure: 'actionSaveDraftFailure',
    keys: ['saveDraftFetching', 'saveDraftSuccess', 'saveDraftFailure', 'saveDraftRequest'],
    service: composeOperations.postSaveDraftMessage,
    writes: 'adds',
    ...quiet,
    passes: 'ok+confirmed',
  },
  putUpdateDraftMessage: {
    request: 'actionUpdateDraftRequest',
    success: 'actionUpdateDraftSuccess',
    failure: 'actionUpdateDraftFailure',
    keys: ['updateDraftFetching', 'updateDraftSuccess', 'updateDraftFailure', 'updateDraftRequest'],
    service: composeOperations.putUpdateDraftMessage,
    writes: 'sets',
    ...quiet,
    passes: 'ok+confirmed',
  },
  addAttachment: {
    request: 'actionAddAttachmentRequest',
    success: 'actionAddAttachmentSuccess',
    failure: 'actionAddAttachmentFailure',
    keys: ['addAttachmentFetching', 'addAttachmentSuccess', 'addAttachmentFailure'],
    service: (upload: Upload) =>
      'profile' in upload ? composeOperations.uploadFile : composeOperations.addAttachment,
    sends: (upload: Upload) => ('profile' in upload ? { file: upload.profile } : upload),
    writes: 'adds',
    ...quiet,
    passes: 'ok',
    reports: 'An error has occured',
  },
} as const satisfies Record<string, Call>;
