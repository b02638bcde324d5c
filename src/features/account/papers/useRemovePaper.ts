/*
 * Asks the member before deleting a document, then sends the delete request together with a fresh
 * request for the list. Nothing is sent until the alert's second button is pressed. `onGone` runs
 * only if `change` reports success; otherwise the caller has `problem` to show.
 */
import { showAlert } from '@/components/feedback/showAlert';
import { useChange } from '@/components/form/useChange';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import type { LegalDocument } from '@/services/member/aboutMember';
import { fill } from '@/texts/fill';
import { requestOf } from './requestOf';

/** Deletes a document once the member has confirmed it. */
export function useRemovePaper(paper: LegalDocument, onGone = () => {}) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { change, isSending, problem } = useChange();
  const remove = async () => {
    const isGone = await change({
      request: myAccount.actions.deleteLegalDocumentRequest(requestOf(paper)),
      look: myAccount.actions.getAllLegalDocumentsRequest({}),
      // The comparison with `false` matters: without a loaded list `some` isn't reached and the
      // result is `undefined`, which must not count as deleted.
      isDone: root =>
        myAccount.read(root).getAllLegalDocumentsSuccess?.data.some(({ docId }) => docId === paper.docId) ===
        false,
    });
    if (isGone) onGone();
  };
  const askToRemove = () =>
    showAlert({
      title: fill(texts.deleteQuestion, { name: paper.documentName ?? '' }),
      message: texts.deleteNote,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.deletePaper, onPress: remove },
      ],
    });
  return { askToRemove, isSending, problem };
}
