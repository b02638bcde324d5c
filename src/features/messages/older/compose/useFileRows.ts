import { useTexts } from '@/member/texts';
import type { OlderAttachment } from '../../calls/older';
import { sendMailEvent } from '../sendMailEvent';
import { megabytesOf } from './attachments';

/** Attached files for a `FileList`. If the size is unknown, the file is identified by its position alone. */
export function useFileRows(files: readonly OlderAttachment[], remove: (file: OlderAttachment) => void) {
  const texts = useTexts('messageCenter');
  return files.map((file, place) => {
    const size = megabytesOf(file).toFixed(6);
    const isEmpty = Number(size) <= 0;
    return {
      key: file.attachmentId,
      name: isEmpty ? `Attachment ${place + 1}` : file.fileName,
      note: isEmpty ? size + texts.overMB : `${size}MB`,
      isWrong: isEmpty,
      onRemove: () => {
        sendMailEvent('remove Attachment', ` attachment ${place + 1}`);
        remove(file);
      },
    };
  });
}
