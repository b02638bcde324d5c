import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { myAccount } from '@/member/account';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import type { LegalDocument } from '@/services/member/aboutMember';
import { fileOf } from './paper';
import { requestOf } from './requestOf';
import { useRemovePaper } from './useRemovePaper';

/** A document that the member can read, save and delete. */
export default function LegalSettingsDetailPage({ data }: { data: LegalDocument }) {
  const texts = useTexts('myAccount');
  const { pop } = useModule();
  const mayChange = !useSelector(mayOnlyLook);
  const { askToRemove, isSending, problem } = useRemovePaper(data, pop);
  const { documentName: name = '' } = data;
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getLegalDocumentInfo,
    requestOf(data),
  );
  const content = answer?.data;
  return (
    <>
      <AppHeader text={name} hideMenu />
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      <PdfViewPage
        state={state === 'shown' && !content ? 'empty' : state}
        document={content ? { base64: content } : undefined}
        title={fileOf(data, '').title}
        onRetry={retry}
        action={mayChange ? { title: texts.deletePaper, busy: isSending, onPress: askToRemove } : undefined}
      />
    </>
  );
}
