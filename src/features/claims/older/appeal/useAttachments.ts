import { useState } from 'react';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import { sendEvent } from '@/services/analytics';
import type { AppealAttachment } from '@/services/member/appeals';
import { attachmentOf, MOST_FILES } from './appealCase';

/** In bytes. Documents may be as large as everywhere in the app. */
const LARGEST_PHOTO = 999_500;
const ANY_TYPE = [''];

export interface AttachedFile {
  file: PickedFile;
  attachment: AppealAttachment;
}

/** The photos and documents that go with an appeal. */
export function useAttachments() {
  const [files, setFiles] = useState<readonly AttachedFile[]>([]);
  const room = { most: MOST_FILES, held: files.length };
  const { openCamera, openGallery } = useFilePicker({ ...room, largest: LARGEST_PHOTO });
  const { openFile } = useFilePicker({ ...room, documentTypes: ANY_TYPE });

  const adding = (pick: () => Promise<PickedFile | undefined>, isPhoto: boolean) => async () => {
    const file = await pick();
    if (file) setFiles(now => [...now, { file, attachment: attachmentOf(file, isPhoto, now.length) }]);
  };
  return {
    files,
    takePhoto: adding(openCamera, true),
    choosePhoto: adding(openGallery, true),
    chooseFile: adding(openFile, false),
    remove: (removed: AttachedFile) => {
      sendEvent('Claims scenario', 'remove Attachment', ` attachment ${removed.attachment.docName}`);
      setFiles(now => now.filter(file => file !== removed));
    },
  };
}
