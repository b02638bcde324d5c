import { useSelector, useStore } from 'react-redux';
import type { ListedFile } from '@/components/files/FileList';
import type { StoredFile } from '@/services/member/messages';
import { idOf } from '@/services/member/storedFile';
import { ask } from '@/slices/flowMiddleware';
import { messages } from '../state';
import { acceptedFile, uploadOf, withoutFile } from './attachments';
import { useUploads } from './useUploads';

const { actionAddAttachmentRequest, actionSavedAttachments } = messages.actions;

/** The files of the message being written, including those that are still being uploaded. */
export function useMessageFiles() {
  const store = useStore<object>();
  const files = useSelector((root: object) => messages.read(root).savedAttachments);
  const keep = (change: (now: readonly StoredFile[]) => readonly StoredFile[]) =>
    store.dispatch(actionSavedAttachments(change(messages.read(store.getState()).savedAttachments)));

  const { rows, ...uploads } = useUploads({
    arrived: files.length,
    send: async (file, options) => {
      const outcome = await ask(store, actionAddAttachmentRequest(uploadOf(file)), options);
      const accepted = outcome.ended === 'succeeded' ? acceptedFile(outcome.answer, file) : undefined;
      return accepted && (() => keep(now => [...now, accepted]));
    },
  });
  const arrived = files.map(file => ({
    key: idOf(file),
    name: file.fileName,
    note: 'readableSize' in file ? file.readableSize : undefined,
    onRemove: () => keep(now => withoutFile(now, file)),
  }));
  const listed: readonly ListedFile[] = [...arrived, ...rows];
  return { ...uploads, files, rows: listed };
}
