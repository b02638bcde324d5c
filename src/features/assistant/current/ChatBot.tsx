import { useIsFocused } from '@react-navigation/native';
import Send from 'lucide-react-native/icons/send-horizontal';
import { useSelector } from 'react-redux';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useHasShortLines } from '@/components/text/useHasShortLines';
import { useTexts } from '@/member/texts';
import { useIdleTimer } from '@/session/useIdleTimer';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { IDLE } from '../conversation/feedback';
import { useAnnouncements } from '../conversation/useAnnouncements';
import { useChat } from '../conversation/useChat';
import { useConversation } from '../conversation/useConversation';
import { Conversation } from '../drawing/Conversation';
import { InputBar } from '../drawing/InputBar';
import { WhereToCall } from '../drawing/WhereToCall';
import { isAwaitingChoice, isFormOpen } from '../selectors';
import { useFirstQuestion } from './useFirstQuestion';
import { useLeaving } from './useLeaving';

const IDLE_MINUTES = 5;

/** The conversation with the plan's assistant. */
export default function ChatBot({ isPaying }: { isPaying?: boolean }) {
  const chat = useChat();
  const isOpen = useIsFocused();
  const hasShortLines = useHasShortLines();
  const conversation = useConversation();
  const { isLeaving, exitPrompt, navigatoToSaveTranscript } = useLeaving();
  const { disableInputBarMessage, leaving } = useTexts('chatBot');
  const pause = useSelector(isFormOpen) ? disableInputBarMessage : undefined;
  const state = isLeaving ? 'loading' : conversation.state;
  const { makePayment } = useTexts('payments');
  useFirstQuestion(isPaying ? makePayment : undefined, state === 'shown');
  useWithoutTabBar(isOpen);
  useAnnouncements(!isLeaving);
  const mayAsk = !useSelector(isAwaitingChoice) && isOpen && state === 'shown';
  useIdleTimer(mayAsk ? IDLE_MINUTES : null, () => chat.onQuickReply({ value: IDLE }));
  return (
    <>
      <AppHeader title="chatView" hideMenu />
      <Screen
        scrolls={false}
        bottom={
          <InputBar
            // With large text, an icon replaces the button's word, which would leave no room for typing.
            icon={hasShortLines ? Send : undefined}
            onSend={chat.onSend}
            isResting={state !== 'shown'}
            pause={pause}
          />
        }
      >
        <WhereToCall />
        <PageState
          state={state}
          shape={<AnimateLoader showLabel label={isLeaving ? leaving : undefined} style={{ flex: 1 }} />}
          onRetry={conversation.start}
        >
          <Conversation earlier={conversation.earlier} onDownload={navigatoToSaveTranscript} />
        </PageState>
      </Screen>
      {exitPrompt}
    </>
  );
}
