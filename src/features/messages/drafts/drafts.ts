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

/** A draft's record with its additional fields. Either may contain the values to send back. */
export type DraftInEdit = HeldConversation;

/** The draft of a new message with the current text. Fields that haven't been chosen again keep their values. */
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

/** The request that removes a draft, because it has been sent or the member has deleted it. */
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

/** An unsent reply, as a new draft or as an update of the one being edited. */
export function replyDraft(answered: Partial<Answered>, { message, files }: Answer): Draft {
  const { draftid, subject, topic, topicid, taskid, tasktypeid, planName, plantype } = answered;
  const shared = {
    message: message.trim(),
    attachmentsdata: files.map(referenceOf),
    editdraftmode: 'reply',
    subject,
    topic,
    caseid: answered.caseid || answered.caseId,
    status: 'open',
  } as const;
  return draftid
    ? { ...shared, draftid, topicid, taskid, tasktypeid, plantype: plantype ?? planName }
    : shared;
}

/** Whether a draft has any content that would be missed. */
export const hasWords = ({ subject, message, attachmentsdata }: Draft) =>
  Boolean(message?.trim() || subject?.trim() || attachmentsdata?.length);

/** Turns any letter into a draft: a new message, a reply, or a draft of either. */
export const draftOf = (written: Written, held: HeldConversation | null): Draft => {
  if (!held) return newDraft(written);
  const isReply = !held.draftid || held.editdraftmode === 'reply';
  return isReply
    ? replyDraft(held, { message: written.message ?? '', files: written.files })
    : changedDraft(held, written);
};
