import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { chatCalls } from '../calls/chatCalls';
import { chatBot } from '../state';

interface SaveTranscriptProps {
  /** The session id of the conversation, which may have ended since. */
  data?: string;
}

/** The conversation as a document that can be read and saved. The way back leads to the home. */
export default function SaveTranscript({ data = '' }: SaveTranscriptProps) {
  const request = { sessionId: data, utcOffSet: new Date().getTimezoneOffset() };
  const { state, answer, retry } = useAnswer(chatBot, chatCalls.chatBotSaveTranscript, request);
  const base64 = typeof answer === 'string' ? answer : answer?.data;
  return (
    <>
      <AppHeader title="downloadDocuments" hideMenu onBack={() => NavigationService.returnTo('home')} />
      <PdfViewPage
        state={state === 'shown' && !base64 ? 'failed' : state}
        document={base64 ? { base64 } : undefined}
        title="ChatTranscript"
        onRetry={retry}
      />
    </>
  );
}
