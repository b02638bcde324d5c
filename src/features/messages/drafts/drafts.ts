import type { Draft } from '@/services/member/compose';
import type { ConversationRecord } from '@/services/member/messages';
import { referenceOf } from '@/services/member/storedFile';
import type { HeldConversation } from '../calls/compose';
import { type Answer, type Answered, nameOf } from './outgoing';
import type { Written } from './written';

export const newDraft = (
  { topic, ...written }: Written,
  status: 'open/close' | 'close' = 'open/close',
): Draft => ({
  caseid: '',
  claimnumber: written.claimNumber,
  taskid: topic?.gnInkeBusinessId,
  tasktypeid: topic?.gnInkeTskTypeName,
  topic: topic?.gnInkeTskTypeName,
  topicid: topic?.gnInkeBusinessId,
  subject: written.subject,
  message: written.message,
  plantype: written.plan,
  ...nameOf(written.member),
  editdraftmode: 'compose',
  attachmentsdata: [...written.files],
  status,
});

/** A draft's record together with what belongs to it: each may hold the fields that are sent back. */
export type DraftInEdit = HeldConversation;

/** The draft of a new message with what is written now. What was not chosen anew stays as it was. */
export const changedDraft = (draft: DraftInEdit, { topic, ...written }: Written): Draft => ({
  attachmentsdata: [...written.files],
  draftid: draft.draftid,
  status: draft.status ?? 'open',
  taskid: topic?.gnInkeBusinessId || draft.taskid,
  tasktypeid: topic?.gnInkeTskTypeName || draft.tasktypeid,
  topicid: topic?.gnInkeBusinessId || draft.topicid,
  message: written.message,
  subject: written.subject || draft.subject,
  topic: topic?.gnInkeTskTypeName || draft.topic,
  caseid: draft.caseId || draft.caseid,
  claimnumber: written.claimNumber,
  plantype: written.plan,
  ...nameOf(written.member),
  editdraftmode: 'compose',
});

/** Takes a draft out of its folder: it was sent, or the member has thrown it away. */
export const closedDraft = (draft: ConversationRecord): Draft => ({
  draftid: draft.draftid,
  message: draft.message,
  plantype: draft.plantype ?? draft.planName,
  subject: draft.subject,
  topic: draft.topic,
  topicid: draft.topicid,
  attachmentsdata: draft.attachmentsdata,
  status: 'closed',
});

/** A reply that is not sent yet: a new draft, or the one that is being written on. */
export function replyDraft(answered: Partial<Answered>, { message, files }: Answer): Draft {
  const { draftid, subject, topic, topicid, planName, plantype } = answered;
  const shared = {
    message: message.trim(),
    attachmentsdata: files.map(referenceOf),
    editdraftmode: 'reply',
    subject,
    topic,
    caseid: answered.caseid || answered.caseId,
    status: 'open',
  } as const;
  return draftid ? { ...shared, draftid, topicid, plantype: plantype ?? planName } : shared;
}

/** Whether a draft holds something that its writer would miss. */
export const hasWords = ({ subject, message, attachmentsdata }: Draft) =>
  Boolean(message?.trim() || subject?.trim() || attachmentsdata?.length);

/** A letter as a draft, whichever it is: a new message, an answer, or the draft of either. */
export const draftOf = (written: Written, held: HeldConversation | null): Draft => {
  if (!held) return newDraft(written);
  const isReply = !held.draftid || held.editdraftmode === 'reply';
  return isReply
    ? replyDraft(held, { message: written.message ?? '', files: written.files })
    : changedDraft(held, written);
};
