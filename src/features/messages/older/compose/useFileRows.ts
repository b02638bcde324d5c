import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { OlderAttachment } from '../../slice/older';

const MEGABYTE = 1_000_000;

/** Attached files for a `FileList`. One whose size nobody knows has only its place for a name. */
export function useFileRows(files: readonly OlderAttachment[], remove: (file: OlderAttachment) => void) {
  const texts = useTexts('messageCenter');
  return files.map((file, place) => {
    const size = (file.filesize / MEGABYTE).toFixed(6);
    const isEmpty = Number(size) <= 0;
    return {
      key: file.attachmentId,
      name: isEmpty ? `Attachment ${place + 1}` : file.fileName,
      note: isEmpty ? size + texts.overMB : `${size}MB`,
      isWrong: isEmpty,
      onRemove: () => {
        sendEvent('Message Center scenario', 'remove Attachment', ` attachment ${place + 1}`);
        remove(file);
      },
    };
  });
}
