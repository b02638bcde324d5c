import type { ChatBotTexts } from '@/texts/assistant';
import type { ChatMessage } from './messages';

/** For the older conversation, which draws neither templates nor thumbs. */
export const inWords =
  ({ cannotShow }: ChatBotTexts) =>
  ({ templateType, customText, quickReplies, ...message }: ChatMessage): ChatMessage => ({
    ...message,
    customText: templateType ? [customText, cannotShow].filter(Boolean).join('\n') : customText,
    quickReplies: quickReplies && {
      ...quickReplies,
      values: quickReplies.values.map(({ title, value }) => ({ title, value })),
    },
  });
