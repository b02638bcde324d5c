import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { useChange } from '@/components/form/useChange';
import { AppHeader } from '@/components/page/AppHeader';
import { myAccount } from '@/member/account';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { LegalDocument } from '@/services/member/aboutMember';
import { fill } from '@/texts/fill';
import { fileOf } from './paper';
import { requestOf } from './requestOf';

/** A document that the member can read, save and delete. */
export default function LegalSettingsDetailPage({ data }: { data: LegalDocument }) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const mayChange = !useSelector(mayOnlyLook);
  const { change, isSending, problem } = useChange();
  const { documentName: name = '' } = data;
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getLegalDocumentInfo,
    requestOf(data),
  );
  const content = answer?.data;

  const remove = async () => {
    const isGone = await change({
      request: myAccount.actions.deleteLegalDocumentRequest(requestOf(data)),
      look: myAccount.actions.getAllLegalDocumentsRequest({}),
      isDone: root =>
        myAccount.read(root).getAllLegalDocumentsSuccess?.data.some(({ docId }) => docId === data.docId) ===
        false,
    });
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
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      <PdfViewPage
        state={state === 'shown' && !content ? 'empty' : state}
        document={content ? { base64: content } : undefined}
        title={fileOf(data, '').title}
        isUploaded
        onRetry={retry}
        action={mayChange ? { title: texts.deletePaper, busy: isSending, onPress: question } : undefined}
      />
    </>
  );
}
