import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import type { PickedFile } from '@/components/files/useFilePicker';
import type { AcceptedAttachment, AttachmentReference, AttachmentUpload } from '@/services/member/compose';
import type { StoredFile } from '@/services/member/messages';

/** No message takes more. */
export const MOST_ATTACHMENTS = 3;

export const uploadOf = ({ content, fileName }: PickedFile): AttachmentUpload => ({
  content,
  fileName,
  fileType: fileName.slice(fileName.lastIndexOf('.') + 1),
});

/** The stored file that the back end answers with, or nothing when it did not take it. */
export function acceptedFile(
  answer: unknown,
  { readableSize }: Pick<PickedFile, 'readableSize'>,
): AcceptedAttachment | undefined {
  const file = (answer as { data?: AcceptedAttachment } | null)?.data;
  return file?.status === 'ACCEPTED' ? { ...file, readableSize } : undefined;
}

/** Files of a draft that was opened again carry another name for their id. */
export const idOf = (file: StoredFile): string => ('id' in file && file.id) || file.imageId || '';

export const withoutFile = <File extends StoredFile>(files: readonly File[], removed: File) =>
  files.filter(file => idOf(file) !== idOf(removed));

const AMERICAN = 'M/d/yyyy h:mm:ss aa';

function readTime(text?: string): Date {
  const read = text ? [parseISO(text), parse(text, AMERICAN, new Date(0))].find(isValid) : undefined;
  return read ?? new Date();
}

/** How a stored file travels with a message or a draft. */
export const referenceOf = (file: StoredFile): AttachmentReference => ({
  createdTs: format(
    readTime(('processedDTTM' in file && file.processedDTTM) || file.createdTs),
    'yyyy-MM-dd HH:mm:ss.SSS',
  ),
  fileName: file.fileName,
  imageId: idOf(file),
  sourceSystem: 'raze',
});
