import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { OlderFileReference, OlderNewMessage } from '@/services/member/compose';
import type { MessageThread, OlderReply } from '@/services/member/mail';
import { getOnlyTransactionId } from '@/services/transaction';
import type { OlderAttachment } from '../../slice/older';

interface Mail {
  message: string;
  claimNumber: string | null;
  files: readonly OlderAttachment[];
}

function fileReference(file: OlderAttachment, claimNumber: string | null): OlderFileReference {
  const received = parseISO(file.rcvdDttm ?? '');
  return {
    createdTs: format(isValid(received) ? received : new Date(), 'yyyy-MM-dd h:mm:s.SSS'),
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

export const newMail = (mail: NewMail): OlderNewMessage => ({
  caseID: mail.caseId,
  claimNumber: mail.claimNumber,
  message: mail.message,
  sourceSystem: 'mobile',
  subject: mail.subject,
  topic: mail.topic,
  topicID: mail.topicId,
  transactionID: getOnlyTransactionId(),
  uploadFileMetadata: mail.files.map(file => fileReference(file, mail.claimNumber)),
});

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
  transactionId: getOnlyTransactionId(),
});
