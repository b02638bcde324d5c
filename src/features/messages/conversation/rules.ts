import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';

/** Notices and emails from the plan can't be answered, and neither can closed conversations. */
export const takesReply = ({ message }: ConversationEntry) =>
  message.status?.toUpperCase() === 'OPEN' &&
  !['Email Notification', 'Notification'].includes(message.category);

/** Whether this draft is a reply to a conversation that has since been closed. It can no longer be sent. */
export const answersEnded = ({ originalThread }: ConversationRecord) =>
  originalThread?.replies?.[0]?.message?.status?.toLowerCase() === 'closed';
