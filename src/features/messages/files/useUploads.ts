import { useEffect, useRef, useState } from 'react';
import type { FileRules } from '@/components/files/fileRules';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import { useTexts } from '@/member/texts';
import { warnBeforeClosing } from '@/native/page/warnBeforeClosing';
import type { SendOptions } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { MOST_ATTACHMENTS } from './attachments';

interface RunningUpload {
  id: number;
  file: PickedFile;
  /** How much has been uploaded, from 0 to 1. */
  progress?: number;
  hasFailed?: true;
}

interface Uploads extends FileRules {
  /** The number of files that have already been uploaded. */
  arrived: number;
  /** Uploads a file. Resolves to a function that adds it, or to undefined if the back end didn't accept it. */
  send: (file: PickedFile, options: SendOptions) => Promise<(() => void) | undefined>;
}

/**
 * Files that are being uploaded. Each upload starts as soon as the file is chosen, and is cancelled if the member
 * leaves the page.
 */
export function useUploads({ arrived, send, ...rules }: Uploads) {
  const { notUploaded } = useTexts('messageCenter');
  const { uploading } = useTexts('general');
  const [uploads, setUploads] = useState<readonly RunningUpload[]>([]);
  const leaving = useRef(new Map<number, AbortController>());
  const lastId = useRef(0);
  const held = arrived + uploads.length;
  const picker = useFilePicker({ ...rules, most: MOST_ATTACHMENTS, held });

  useEffect(() => {
    const running = leaving.current;
    return () => {
      for (const controller of running.values()) controller.abort();
    };
  }, []);

  const isUploading = uploads.some(({ hasFailed }) => !hasFailed);
  useEffect(() => (isUploading ? warnBeforeClosing() : undefined), [isUploading]);

  const note = (id: number, change: Partial<RunningUpload>) =>
    setUploads(now => now.map(upload => (upload.id === id ? { ...upload, ...change } : upload)));
  const drop = (id: number) => {
    leaving.current.delete(id);
    setUploads(now => now.filter(upload => upload.id !== id));
  };
  const begin = async (file: PickedFile) => {
    lastId.current += 1;
    const id = lastId.current;
    const controller = new AbortController();
    const { signal } = controller;
    leaving.current.set(id, controller);
    setUploads(now => [...now, { id, file }]);
    const keep = await send(file, { signal, onProgress: progress => note(id, { progress }) });
    if (signal.aborted) return;
    if (!keep) return note(id, { hasFailed: true });
    // Both updates must happen together. Otherwise the file would briefly count twice, which could hide the buttons for
    // adding files and make them lose the focus.
    keep();
    drop(id);
  };
  const adding = (pick: () => Promise<PickedFile | undefined>) => async () => {
    const file = await pick();
    if (file) await begin(file);
  };
  /** For a `FileList`, with the progress of each file and a button to cancel it. */
  const rows = uploads.map(({ id, file, progress = 0, hasFailed }) => ({
    key: id,
    name: file.fileName,
    note: hasFailed ? notUploaded : fill(uploading, { share: Math.round(progress * 100) }),
    isRunning: !hasFailed,
    onRemove: () => {
      leaving.current.get(id)?.abort();
      drop(id);
    },
    onRetry:
      hasFailed &&
      (() => {
        drop(id);
        void begin(file);
      }),
  }));
  return {
    rows,
    isUploading,
    hasFailed: uploads.some(({ hasFailed }) => hasFailed),
    hasRoom: held < MOST_ATTACHMENTS,
    openCamera: adding(picker.openCamera),
    openGallery: adding(picker.openGallery),
    openFile: adding(picker.openFile),
  };
}
