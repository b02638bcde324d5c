/*
 * Holds a working copy of a message's files while the member adds and removes some. A picked file
 * passes through useUploads to upload, which stores it, registers it and yields an attachment for
 * the copy. The store's list changes only when apply runs, so dropping the copy leaves the message
 * alone.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import type { PickedFile } from '@/components/files/useFilePicker';
import { useTexts } from '@/member/texts';
import { fileToSend } from '@/native/files/fileToSend';
import { ask, type SendOptions } from '@/slices/flowMiddleware';
import type { OlderAttachment } from '../../calls/older';
import { useUploads } from '../../files/useUploads';
import { messages } from '../../state';
import { attach, withoutAttachment } from './attachments';

const { actions } = messages;
/** In bytes. Sizes that round to 10.00 megabytes are still accepted. */
const LARGEST = 10_004_999;
const DOCUMENTS = 'pdf doc docx rtf xls xlsx csv txt bmp jpg jpeg tif tiff png heic'.split(' ');

/** The files chosen for a message. Each is uploaded first and then registered. */
export function useAttachmentsList() {
  const store = useStore<object>();
  const texts = useTexts('messageCenter');
  // Read once, so that this array stays the reference for hasChanged.
  const [attached] = useState(() => messages.read(store.getState()).attachmentsList);
  const [files, setFiles] = useState(attached);

  /** Resolves to the stored file's id and time, or to undefined if the back end didn't accept it. */
  const upload = async (file: PickedFile, options: SendOptions): Promise<OlderAttachment | undefined> => {
    const profile = await fileToSend(file);
    const uploaded = await ask(store, actions.actionAddAttachmentRequest({ profile }), options);
    // Without an id from the upload there is nothing to register, so the file ends here.
    const stored = uploaded.ended === 'succeeded' && uploaded.answer;
    if (!stored || !('id' in stored) || !stored.id) return undefined;
    const question = { attachmentId: stored.id, fileName: file.fileName, sourceSystem: 'RAZE' } as const;
    // Registration gets no options, so the caller's signal covers the upload alone. The attachment
    // then takes its id from this answer, not from the upload.
    const registered = await ask(store, actions.actionGetMetaDataRequest(question));
    const { contentInfo } = (registered.ended === 'succeeded' && registered.answer) || {};
    return contentInfo?.id
      ? {
          attachmentId: contentInfo.id,
          fileName: file.fileName,
          filesize: file.filesize,
          rcvdDttm: contentInfo.rcvdDttm,
        }
      : undefined;
  };
  const uploads = useUploads({
    arrived: files.length,
    largest: LARGEST,
    documentTypes: DOCUMENTS,
    // Success returns a function that adds the file, leaving the moment to useUploads. It builds
    // on the latest list, so uploads that finish close together don't overwrite each other. An
    // aborted upload ends without an alert.
    send: async (file, options) => {
      const stored = await upload(file, options);
      if (stored) return () => setFiles(now => [...now, stored]);
      if (!options.signal?.aborted)
        showAlert({ title: texts.attachmentErrorTitle, message: texts.attachmentErrorDisc });
      return undefined;
    },
  });
  // hasChanged compares arrays, not contents: removing a file and adding it again still counts as
  // a change.
  return {
    ...uploads,
    files,
    hasChanged: files !== attached,
    remove: (removed: OlderAttachment) => setFiles(now => withoutAttachment(now, removed)),
    /** Attaches the files to the message. */
    apply() {
      // Old error messages are cleared before the list and its size are stored.
      store.dispatch(actions.clearErrorMessages());
      attach(store.dispatch, files);
    },
  };
}
