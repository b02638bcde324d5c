/*
 * Keeps a message's files in two places: finished ones in the store, running and failed ones in
 * local state. Choosing a file starts send, which lists an upload, asks the back end with an abort
 * signal, and then either moves the file into the store or marks the upload as failed. The id ties
 * an upload to its controller.
 */
import { useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import type { StoredFile } from '@/services/member/messages';
import { ask } from '@/slices/flowMiddleware';
import { acceptedFile, MOST_ATTACHMENTS, uploadOf, withoutFile } from './attachments';
import { messages } from './state';

export interface RunningUpload {
  id: number;
  file: PickedFile;
  /** How much of it is on its way: 0 to 1. */
  progress?: number;
  hasFailed?: true;
}

const { actionAddAttachmentRequest, actionSavedAttachments } = messages.actions;

/**
 * The files of the message that is being written. Each is sent as soon as it is chosen; leaving the page gives up what
 * is still on its way.
 */
export function useMessageFiles() {
  const store = useStore<object>();
  const files = useSelector((root: object) => messages.read(root).savedAttachments);
  const [uploads, setUploads] = useState<readonly RunningUpload[]>([]);
  const leaving = useRef(new Map<number, AbortController>());
  const lastId = useRef(0);
  // Failed uploads count as well, so they take up room until they are retried or stopped.
  const held = files.length + uploads.length;
  const picker = useFilePicker({ most: MOST_ATTACHMENTS, held });

  useEffect(() => {
    // The map stays the same object, so the cleanup also reaches controllers that were added after
    // this effect ran.
    const running = leaving.current;
    return () => {
      for (const controller of running.values()) controller.abort();
    };
  }, []);

  const note = (id: number, change: Partial<RunningUpload>) =>
    setUploads(now => now.map(upload => (upload.id === id ? { ...upload, ...change } : upload)));
  const drop = (id: number) => {
    leaving.current.delete(id);
    setUploads(now => now.filter(upload => upload.id !== id));
  };
  // Reads the store at the moment of the change. The `files` of an earlier render could lack an
  // upload that finished in the meantime, and saving them would lose it.
  const keep = (change: (now: readonly StoredFile[]) => readonly StoredFile[]) =>
    store.dispatch(actionSavedAttachments(change(messages.read(store.getState()).savedAttachments)));

  const send = async (file: PickedFile) => {
    lastId.current += 1;
    const id = lastId.current;
    const { signal } = leaving.current.set(id, new AbortController()).get(id) as AbortController;
    setUploads(now => [...now, { id, file }]);
    const outcome = await ask(store, actionAddAttachmentRequest(uploadOf(file)), {
      signal,
      onProgress: progress => note(id, { progress }),
    });
    // Giving up is no failure, so nothing is marked: stop has already dropped the entry, or the
    // page is gone.
    if (signal.aborted || outcome.ended === 'void') return;
    const accepted = outcome.ended === 'succeeded' ? acceptedFile(outcome.answer, file) : undefined;
    if (!accepted) return note(id, { hasFailed: true });
    drop(id);
    keep(now => [...now, accepted]);
  };
  const adding = (pick: () => Promise<PickedFile | undefined>) => async () => {
    const file = await pick();
    if (file) await send(file);
  };

  return {
    files,
    uploads,
    hasRoom: held < MOST_ATTACHMENTS,
    openCamera: adding(picker.openCamera),
    openGallery: adding(picker.openGallery),
    openFile: adding(picker.openFile),
    remove: (file: StoredFile) => keep(now => withoutFile(now, file)),
    /** Gives an upload up, or takes a failed one away. */
    stop: ({ id }: RunningUpload) => {
      // Abort first, because drop deletes the controller from the map.
      leaving.current.get(id)?.abort();
      drop(id);
    },
    retry: ({ id, file }: RunningUpload) => {
      // The file is sent under a new id, so it moves to the end of the list.
      drop(id);
      return send(file);
    },
  };
}
