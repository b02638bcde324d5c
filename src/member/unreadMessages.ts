import { createSelector } from 'reselect';
import type { ConversationRecord } from '@/services/member/messages';
import type { ConversationsRequest } from '@/services/member/session';
import { dashboard } from './dashboard';

/** Asks whether there are new messages. The answer includes the newest conversations. */
export const UNREAD_MESSAGES: ConversationsRequest = {
  convMode: 'inbox',
  deleteIndicator: 'No',
  isPreviewPaneDataRequired: true,
  isConversationsAccumulated: true,
  isCallFromDashboard: true,
};

export const isUnread = ({ read }: Pick<ConversationRecord, 'read'>) =>
  read === false || String(read).toLowerCase() === 'no';

const getInbox = (root: object) => {
  const answer = dashboard.read(root).messageCenterNotificationSuccess;
  return answer === 'Error' ? undefined : answer?.data;
};

/** The plan's latest unread message; null if all are read, undefined while that is unknown. */
export const getNewMessage = createSelector([getInbox], inbox => {
  if (!inbox) return undefined;
  const entry = inbox.conversations?.find(({ message }) => message && isUnread(message));
  return entry?.message ?? (inbox.hasUnreadMessages ? undefined : null);
});
