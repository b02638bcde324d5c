import type { NewMessage, Reply } from '@/services/member/compose';
import { referenceOf } from '@/services/member/storedFile';
import type { HeldConversation } from '../calls/compose';
import type { Written } from './written';

type Named = Pick<NewMessage, 'memberfirstname' | 'memberlastname'>;

/** The plan uses only the first two words of a name. */
export function nameOf(member: string | null): Named {
  const [memberfirstname, memberlastname] = (member ?? '').split(' ').filter(Boolean);
  return { memberfirstname, memberlastname };
}

/** The name of the person whom a letter is about, from the plan's fields. */
export const personIn = ({ memberfirstname, memberlastname }: Named) =>
  [memberfirstname, memberlastname].filter(Boolean).join(' ');

export const messageOf = ({ topic, ...written }: Written): NewMessage => ({
  claimNumber: written.claimNumber ?? '',
  message: written.message?.trim() ?? '',
  reasonCode: topic?.reasonCd ?? '',
  subject: written.subject?.trim() ?? '',
  plantype: written.plan ?? '',
  topic: topic?.gnInkeTskTypeName ?? '',
  topicId: topic?.gnInkeBusinessId ?? '',
  ...nameOf(written.member),
  uploadFileMetadata: written.files.map(referenceOf),
});

/** The conversation being answered, or the drafted reply to it. */
export type Answered = HeldConversation & { taskTypeId?: string };

export type Answer = Pick<Written, 'files'> & { message: string };

export const replyOf = (answered: Answered, { message, files }: Answer): Reply => ({
  attachments: files.map(referenceOf),
  caseId: answered.caseid || answered.caseId,
  category: answered.category,
  conversationId: answered.conversationId,
  convoMode: 'draft',
  message: message.trim(),
  taskId: answered.taskid || answered.taskId,
  taskTypeId: answered.tasktypeid || answered.taskTypeId,
});
