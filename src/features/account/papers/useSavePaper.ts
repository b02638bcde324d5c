/*
 * Requests a document's content and hands it to the download as a file. `save` ignores a press
 * while a request is running, and `failed` holds the `docId` of the document that brought no
 * content, until `forget` or the next `save` clears it.
 */
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useDownload } from '@/components/files/useDownload';
import { useIsHere } from '@/components/form/useIsHere';
import { myAccount } from '@/member/account';
import { sendEvent } from '@/services/analytics';
import type { LegalDocument } from '@/services/member/aboutMember';
import { ask } from '@/slices/flowMiddleware';
import { fileOf } from './paper';
import { requestOf } from './requestOf';

/** Saves one document at a time, so that names can't be mixed up. */
export function useSavePaper() {
  const store = useStore<object>();
  const download = useDownload();
  const isHere = useIsHere();
  // A ref changes at once, so a second press is stopped even before the next render.
  const isRunning = useRef(false);
  const [failed, setFailed] = useState<string>();
  const save = async (paper: LegalDocument) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setFailed(undefined);
    const outcome = await ask(store, myAccount.actions.getLegalDocumentRequest(requestOf(paper)));
    isRunning.current = false;
    const content = outcome.ended === 'succeeded' && outcome.answer?.data;
    // A page that was left, or a void outcome, ends quietly: neither a download nor a failure
    // follows.
    if (!isHere.current || outcome.ended === 'void') return;
    if (!content) return setFailed(paper.docId);
    sendEvent('documents and forms detail scenario', 'download', 'documents and forms detail summary');
    await download(fileOf(paper, content));
  };
  return { save, failed, forget: () => setFailed(undefined) };
}
