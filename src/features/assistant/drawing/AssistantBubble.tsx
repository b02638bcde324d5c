import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import type { ChatMessage } from '../conversation/messages';
import { useChat } from '../conversation/useChat';
import { Bubble } from './Bubble';
import { ChatText } from './ChatText';
import { Feedback, isFeedback } from './Feedback';
import { QuickReplies } from './QuickReplies';
import { useChatLink } from './useChatLink';

/** The card speaks for itself. */
const WORDLESS = 'quick_replies_idcard';

/** The words of the assistant, and what can be answered with a press. */
export function AssistantBubble({ message }: { message: ChatMessage }) {
  const { askAgain } = useTexts('chatBot');
  const chat = useChat();
  const openLink = useChatLink();
  const { text, customText, Links, quickReplies, unanswered, templateType } = message;
  const words = templateType === WORDLESS ? null : (customText ?? text);
  if (!words && !quickReplies) return null;
  const Replies = isFeedback(quickReplies?.values) ? Feedback : QuickReplies;
  return (
    <Bubble side="left">
      <ChatText links={Links?.values} onLink={openLink.open}>
        {words}
      </ChatText>
      {quickReplies ? <Replies values={quickReplies.values} /> : null}
      {unanswered ? (
        <AppButton kind="outlined" title={askAgain} onPress={() => chat.askAgain(message)} />
      ) : null}
      {openLink.terms}
    </Bubble>
  );
}
