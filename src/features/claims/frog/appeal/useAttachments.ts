/*
 * Keeps the list of attached files and offers two ways to change it. `ask` opens a dialog whose
 * choice leads through `add` to the camera, the gallery or the document picker, and `remove` takes
 * an entry off again.
 */
import { useState } from 'react';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import { showAlert } from '@/components/showAlert';
import { sendEvent } from '@/services/analytics';
import type { AppealAttachment } from '@/services/member/appeals';
import { useTexts } from '@/session/texts';
import { attachmentOf, MOST_FILES } from './appealCase';

/** In bytes. Documents may be as large as everywhere in the app. */
const LARGEST_PHOTO = 999_500;
const ANY_TYPE = [''];

/**
 * The file as picked, for showing, beside the form of it that goes with the appeal.
 */
export interface AttachedFile {
  file: PickedFile;
  attachment: AppealAttachment;
}

/** The photos and documents that go with an appeal. */
export function useAttachments() {
  const texts = useTexts('claims');
  const { cancel } = useTexts('general');
  const [files, setFiles] = useState<readonly AttachedFile[]>([]);
  const room = { most: MOST_FILES, held: files.length };
  const { openCamera, openGallery } = useFilePicker({ ...room, largest: LARGEST_PHOTO });
  const { openFile } = useFilePicker({ ...room, documentTypes: ANY_TYPE });

  const add = async (pick: () => Promise<PickedFile | undefined>, isPhoto: boolean) => {
    const file = await pick();
    // Nothing picked changes nothing. The list is read through `now`, since the picker may be open
    // for a while and `files` could be out of date by then. With two files held, `attachmentOf`
    // gets 2.
    if (file) setFiles(now => [...now, { file, attachment: attachmentOf(file, isPhoto, now.length) }]);
  };
  return {
    files,
    ask: () =>
      showAlert({
        title: texts.attachment,
        message: texts.attachmentDesc,
        dismissable: false,
        buttons: [
          { title: texts.takePhoto, onPress: () => add(openCamera, true) },
          { title: texts.attachPhoto, onPress: () => add(openGallery, true) },
          { title: texts.attachFile, onPress: () => add(openFile, false) },
          { title: cancel, cancels: true },
        ],
      }),
    // Compares by identity, so pass an entry of `files` itself.
    remove: (removed: AttachedFile) => {
      sendEvent('Claims scenario', 'remove Attachment', ` attachment ${removed.attachment.docName}`);
      setFiles(now => now.filter(file => file !== removed));
    },
  };
}
