/*
 * Turns what a member wrote into the shapes that the services expect: requests for new messages
 * and replies, and drafts. Files take one of two routes, as a file reference inside a request or
 * as a stored file inside a draft.
 */
import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import type { OlderFileReference, OlderNewMessage } from '@/services/member/compose';
import type { MessageThread, OlderReply } from '@/services/member/mail';
import { referenceOf } from '@/services/member/storedFile';
import type { OlderAttachment } from '../../calls/older';
import { newDraft, replyDraft } from '../../drafts/drafts';

interface Mail {
  message: string;
  claimNumber: string | null;
  files: readonly OlderAttachment[];
}

function fileReference(file: OlderAttachment, claimNumber: string | null): OlderFileReference {
  // A missing time parses to an invalid date, and formatting that would throw, so the current time
  // stands in. The pattern uses a 12-hour clock without padding hours or seconds: 15:04:09.120
  // becomes 3:04:9.120.
  const received = parseISO(file.rcvdDttm ?? '');
  return {
    createdTs: lightFormat(isValid(received) ? received : new Date(), 'yyyy-MM-dd h:mm:s.SSS'),
    fileName: file.fileName,
    imageId: file.attachmentId,
    sourceSystem: 'RAZE',
    claimNumber,
  };
}

export interface NewMail extends Mail {
  caseId?: string;
  subject: string;
  topic: string;
  topicId: string;
}

/**
 * The claim number goes on the message and again on each file's reference.
 */
export const newMail = (mail: NewMail): OlderNewMessage => ({
  caseID: mail.caseId,
  claimNumber: mail.claimNumber,
  message: mail.message,
  sourceSystem: 'mobile',
  subject: mail.subject,
  topic: mail.topic,
  topicID: mail.topicId,
  uploadFileMetadata: mail.files.map(file => fileReference(file, mail.claimNumber)),
});

/**
 * Passes the received time on as it is, or as an empty text, without the reformatting that
 * requests get.
 */
const storedFile = ({ rcvdDttm = '', fileName, attachmentId }: OlderAttachment) =>
  referenceOf({ createdTs: rcvdDttm, fileName, imageId: attachmentId, sourceSystem: 'raze' });

/** Converts the message to a draft of the newer message centre, because the older one has no drafts. */
export const newMailDraft = ({ claimNumber, message, subject, files, ...mail }: Omit<NewMail, 'caseId'>) =>
  newDraft({
    claimNumber,
    message,
    subject,
    files: files.map(storedFile),
    topic: mail.topic ? { gnInkeTskTypeName: mail.topic, gnInkeBusinessId: mail.topicId } : null,
    plan: null,
    member: null,
  });

/**
 * The category of the answered message serves as the draft's topic.
 */
export const replyMailDraft = (
  { caseId, subject, category }: MessageThread['message'],
  { message, files }: Pick<Mail, 'message' | 'files'>,
) => replyDraft({ caseId, subject, topic: category }, { message, files: files.map(storedFile) });

/**
 * Case, task and status are copied from the answered message, which ties the reply to it. A
 * missing case id becomes an empty text.
 */
export const replyMail = (
  { caseId = '', taskId, status, taskTypeId }: MessageThread['message'],
  { message, claimNumber, files }: Mail,
): OlderReply => ({
  attachments: files.map(file => fileReference(file, claimNumber)),
  caseId,
  message,
  claimNumber,
  taskId,
  status,
  taskTypeId,
});
