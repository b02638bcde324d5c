import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';

/** Notices and mails from the plan take no answer, nor does what has ended. */
export const takesReply = ({ message }: ConversationEntry) =>
  message.status?.toUpperCase() === 'OPEN' &&
  !['Email Notification', 'Notification'].includes(message.category);

/** A drafted reply to a conversation that has ended meanwhile: it can't be sent any more. */
export const answersEnded = ({ originalThread }: ConversationRecord) =>
  originalThread?.replies?.[0]?.message?.status?.toLowerCase() === 'closed';
