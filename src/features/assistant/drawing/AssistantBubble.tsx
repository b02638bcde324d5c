import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { ChatText } from '../ChatText';
import type { ChatMessage } from '../conversation/messages';
import { useChat } from '../conversation/useChat';
import { Bubble } from './Bubble';
import { Replies } from './Replies';
import { TemplateView } from './TemplateView';
import { useChatLink } from './useChatLink';

/** This card needs no text. */
const WORDLESS = 'quick_replies_idcard';

/** For these, the assistant shows the template first, and the text below it. */
const WORDS_FOLLOW: readonly string[] = ['pcpCard', 'buttonTable'];

/** The assistant's text and template, with replies that the member can press. */
export function AssistantBubble({ message }: { message: ChatMessage }) {
  const { askAgain } = useTexts('chatBot');
  const chat = useChat();
  const openLink = useChatLink();
  const { text, customText, Links, quickReplies, unanswered, templateType } = message;
  const words = templateType === WORDLESS ? null : (customText ?? text);
  const replies = quickReplies ? <Replies message={message} {...quickReplies} /> : null;
  const said =
    words || (replies && !templateType) ? (
      <Bubble side="left">
        <ChatText links={Links?.values} onLink={openLink.open}>
          {words}
        </ChatText>
        {templateType ? null : replies}
        {unanswered ? (
          <AppButton kind="outlined" title={askAgain} onPress={() => void chat.askAgain(message)} />
        ) : null}
      </Bubble>
    ) : null;
  const wordsFollow = WORDS_FOLLOW.includes(templateType ?? '');
  return (
    <>
      {wordsFollow ? null : said}
      {templateType ? <TemplateView message={message} /> : null}
      {wordsFollow ? said : null}
      {templateType ? replies : null}
      {openLink.terms}
    </>
  );
}
