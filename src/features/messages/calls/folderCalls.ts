import { dashboard } from '@/member/dashboard';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';
import { messageOperations } from '@/services/member/messages';
import type { Call } from '@/slices/call';
import { quiet } from './rules';

/** Calls for the folders, their conversations, and moving these. */
export const folderCalls = {
  getMessageCenterInit: {
    request: 'actionInitCallRequest',
    success: 'actionInitCallSuccess',
    failure: 'actionInitCallFailure',
    keys: ['initFetching', 'initSuccess', 'initFailure', 'initRequest'],
    service: messageOperations.getMessageCenterInit,
    ...quiet,
  },
  getConversations: {
    request: 'actionGetConversationsRequest',
    success: 'actionGetConversationsSuccess',
    failure: 'actionGetConversationsFailure',
    keys: ['conversationsFetching', 'conversationsSuccess', 'conversationsFailure', 'conversationsRequest'],
    service: messageOperations.getConversations,
    gives: 'innerData',
    ...quiet,
    passes: 'ok+innerData',
  },
  /** Loads the same list to look for a draft, without changing the open folder. */
  findDraft: {
    request: 'actionFindDraftRequest',
    success: 'actionFindDraftSuccess',
    failure: 'actionFindDraftFailure',
    keys: [null, null, null],
    service: messageOperations.getConversations,
    gives: 'innerData',
    sideBySide: true,
    ...quiet,
    passes: 'ok+innerData',
  },
  getConversationDetails: {
    request: 'actionGetConversationDetailsRequest',
    success: 'actionGetConversationDetailsSuccess',
    failure: 'actionGetConversationDetailsFailure',
    keys: [
      'conversationDetailsFetching',
      'conversationDetailsSuccess',
      'conversationDetailsFailure',
      'conversationDetailsRequest',
    ],
    service: messageOperations.getConversationDetails,
    ...quiet,
  },
  getConversationId: {
    request: 'actionGetConversationIdRequest',
    success: 'actionGetConversationIdSuccess',
    failure: 'actionGetConversationIdFailure',
    keys: [null, 'conversationIdSuccess', null],
    service: messageOperations.getConversationId,
    ...quiet,
  },
  putUpdateConversation: {
    request: 'actionUpdateConversationRequest',
    success: 'actionUpdateConversationSuccess',
    failure: 'actionUpdateConversationFailure',
    keys: [
      'updateConversationFetching',
      'updateConversationSuccess',
      'updateConversationFailure',
      'updateConversationRequest',
    ],
    service: messageOperations.putUpdateConversation,
    sideBySide: true,
    // Reloads the number of new messages, which the tab and the home also show.
    after: () => [dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES)],
    ...quiet,
    passes: 'ok+body',
  },
  putArchiveConversation: {
    request: 'actionArchiveConversationRequest',
    success: 'actionArchiveConversationSuccess',
    failure: 'actionArchiveConversationFailure',
    keys: [
      'archiveConversationFetching',
      'archiveConversationSuccess',
      'archiveConversationFailure',
      'archiveConversationRequest',
    ],
    service: messageOperations.putArchiveConversation,
    writes: 'sets',
    // Archived messages no longer count as new.
    after: () => [dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES)],
    ...quiet,
    passes: 'ok+body',
  },
  getReadUnreadCount: {
    request: 'actionReadUnreadCountRequest',
    success: 'actionReadUnreadCountSuccess',
    failure: 'actionReadUnreadCountFailure',
    keys: [
      'readUnreadCountFetching',
      'readUnreadCountSuccess',
      'readUnreadCountFailure',
      'readUnreadCountRequest',
    ],
    service: messageOperations.getReadUnreadCount,
    ...quiet,
  },
} as const satisfies Record<string, Call>;
