import type { PickedFile } from '@/components/files/useFilePicker';
import type { AcceptedAttachment, AttachmentUpload } from '@/services/member/compose';
import type { StoredFile } from '@/services/member/messages';
import { idOf } from '@/services/member/storedFile';

/** The maximum for a message. */
export const MOST_ATTACHMENTS = 3;

export const uploadOf = ({ content, fileName }: PickedFile): AttachmentUpload => ({
  content,
  fileName,
  fileType: fileName.slice(fileName.lastIndexOf('.') + 1),
});

/** The file as stored by the back end, or undefined if it wasn't accepted. */
export function acceptedFile(
  answer: unknown,
  { readableSize }: Pick<PickedFile, 'readableSize'>,
): AcceptedAttachment | undefined {
  const file = (answer as { data?: AcceptedAttachment } | null)?.data;
  return file?.status === 'ACCEPTED' ? { ...file, readableSize } : undefined;
}

export const withoutFile = <File extends StoredFile>(files: readonly File[], removed: File) =>
  files.filter(file => idOf(file) !== idOf(removed));
