import type { ConversationsRequest } from '@/services/member/session';

/** Asks only whether there are new messages, not for the messages. */
export const UNREAD_MESSAGES: ConversationsRequest = {
  convMode: 'inbox',
  deleteIndicator: 'No',
  isPreviewPaneDataRequired: true,
  isConversationsAccumulated: true,
  isCallFromDashboard: true,
};
