import { useState } from 'react';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import { documentTypes } from '@/native/files/fileType';
import { sendEvent } from '@/services/analytics';
import type { AppealAttachment } from '@/services/member/appeals';
import { attachmentOf, MOST_FILES } from './appealCase';

/** In bytes. Documents have the app's usual limit. */
const LARGEST_PHOTO = 999_500;

interface AttachedFile {
  file: PickedFile;
  attachment: AppealAttachment;
}

/** The photos and documents that go with an appeal. `note` hears whether there are any. */
export function useAttachments(note: (areThere: boolean) => void) {
  const [files, setFiles] = useState<readonly AttachedFile[]>([]);
  const { openCamera, openGallery, openFile } = useFilePicker({
    most: MOST_FILES,
    held: files.length,
    largestPhoto: LARGEST_PHOTO,
    documentTypes,
  });

  const adding = (pick: () => Promise<PickedFile | undefined>) => async () => {
    const file = await pick();
    if (!file) return;
    setFiles(now => [...now, { file, attachment: attachmentOf(file, now.length) }]);
    note(true);
  };
  return {
    files,
    takePhoto: adding(openCamera),
    choosePhoto: adding(openGallery),
    chooseFile: adding(openFile),
    remove: (removed: AttachedFile) => {
      // Not the file's own name, which may reveal an illness.
      sendEvent('Claims scenario', 'remove Attachment', ` attachment ${removed.attachment.docName}`);
      setFiles(now => now.filter(file => file !== removed));
      note(files.length > 1);
    },
  };
}
