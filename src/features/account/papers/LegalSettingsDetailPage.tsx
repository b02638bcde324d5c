import { useState } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { useIsHere } from '@/components/form/useIsHere';
import { AppHeader } from '@/components/page/AppHeader';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { LegalDocument } from '@/services/member/aboutMember';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { fileOf } from './paper';
import { requestOf } from './requestOf';
import { useMayChangePapers } from './usePaperRights';

/** A paper to read, to save and to take back. */
export default function LegalSettingsDetailPage({ data }: { data: LegalDocument }) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const store = useStore<object>();
  const { pop } = useModule();
  const isHere = useIsHere();
  const mayChange = useMayChangePapers();
  const [isDeleting, setDeleting] = useState(false);
  const { documentName: name = '' } = data;
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getLegalDocumentInfo,
    requestOf(data),
  );
  const content = answer?.data;

  const remove = async () => {
    setDeleting(true);
    const { ended } = await ask(store, myAccount.actions.deleteLegalDocumentRequest(requestOf(data)));
    const isGone = ended === 'succeeded';
    if (!isGone && ended !== 'void') showAlert({ message: fill(texts.notDeleted, { name }) });
    if (!isHere.current) return;
    setDeleting(false);
    if (isGone) pop();
  };
  const question = () =>
    showAlert({
      title: fill(texts.deleteQuestion, { name }),
      message: texts.deleteNote,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.deletePaper, onPress: remove },
      ],
    });
  return (
    <>
      <AppHeader text={name} hideMenu />
      <PdfViewPage
        state={state === 'shown' && !content ? 'empty' : state}
        document={content ? { base64: content } : undefined}
        title={fileOf(data, '').title}
        onRetry={retry}
        action={mayChange ? { title: texts.deletePaper, busy: isDeleting, onPress: question } : undefined}
      />
    </>
  );
}
