import { AppButton } from '@/components/buttons/AppButton';
import { showAlert } from '@/components/feedback/showAlert';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useModule } from '@/navigation/useModule';
import { type DraftInEdit, replyDraft } from '../drafts/drafts';
import { type Answered, replyOf } from '../drafts/outgoing';
import { useFilesFirst } from '../files/useFilesFirst';
import { SendBar } from '../sending/SendBar';
import { useLetter } from '../sending/useLetter';
import { messages } from '../state';
import { useReport } from '../useReport';
import { useLetterFields } from './LetterFields';
import { useUnfinished } from './useUnfinished';

interface ComposeMessageProps {
  /** The conversation being answered, or the drafted reply to it. */
  answered?: Answered;
  /** The draft of a new message. */
  draft?: DraftInEdit;
}

/** The page for writing: a reply, which is sent from here, or the text of a new message. */
export default function ComposeMessage({ answered, draft }: ComposeMessageProps) {
  return answered ? <Reply answered={answered} /> : <Words draft={draft} />;
}

function Reply({ answered }: { answered: Answered }) {
  const texts = useTexts('messageCenter');
  const report = useReport();
  const { fields, message, files: held, check } = useLetterFields({ hasSubject: false });
  const { files } = held;
  const { send, findOut, state, isResting } = useLetter({
    creator: messages.actions.actionReplyConversationRequest,
    toDraft: () => replyDraft(answered, { message, files }),
    edited: answered,
  });
  const sending = useFilesFirst(held, message, () => send(replyOf(answered, { message, files })));
  const submit = () => {
    report('SEND_BUTTON');
    if (check()) sending.begin();
  };
  return (
    <>
      <AppHeader text={texts.reply} hideMenu />
      <Screen
        bottom={
          <>
            {sending.note}
            <SendBar state={sending.isWaiting ? 'sending' : state} onSend={submit} onFindOut={findOut} />
          </>
        }
      >
        <EmergencyLine />
        <AppText variant="heading">{answered.subject}</AppText>
        <Inert isInert={isResting} style={{ gap: 15 }}>
          {fields}
        </Inert>
      </Screen>
    </>
  );
}

function Words({ draft }: { draft?: DraftInEdit }) {
  const texts = useTexts('messageCenter');
  const { pop } = useModule();
  const { fields, message, files, check } = useLetterFields({ hasSubject: true });
  const leaving = useFilesFirst(files, message, pop);
  useUnfinished(draft);
  // Leaving would drop these files, which members might not notice before sending.
  const hasMissing = files.isUploading || files.hasFailed;
  const stay = () => {
    showAlert({ message: texts.waitForFiles });
    return true;
  };
  useHardwareBack(stay, hasMissing);
  return (
    <>
      <AppHeader text={texts.writeWords} hideMenu onBack={hasMissing ? stay : undefined} />
      <Screen
        bottom={
          <>
            {leaving.note}
            <AppButton
              title={texts.checkMessage}
              busy={leaving.isWaiting}
              onPress={() => (check() ? leaving.begin() : undefined)}
            />
          </>
        }
      >
        <EmergencyLine />
        {fields}
      </Screen>
    </>
  );
}
