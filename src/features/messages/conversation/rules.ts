import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';

const isOpen = ({ status }: ConversationRecord) => status?.toUpperCase() === 'OPEN';

/** Notices and emails from the plan to everybody. They can't be answered. */
const isNotice = ({ category }: ConversationRecord) =>
  ['Email Notification', 'Notification'].includes(category);

export const takesReply = ({ message }: ConversationEntry) => isOpen(message) && !isNotice(message);

/** Whether this draft is a reply to a conversation that has since been closed. It can no longer be sent. */
export const answersEnded = ({ originalThread }: ConversationRecord) =>
  originalThread?.replies?.[0]?.message?.status?.toLowerCase() === 'closed';

/** Whether to say why there is no answer button. A notice was never a conversation. */
export const hasEnded = (message: ConversationRecord) =>
  message.draftid ? answersEnded(message) : !isOpen(message) && !isNotice(message);
