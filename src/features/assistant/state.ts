import type { ChatSessionRequest } from '@/services/chat/assistant';
import type { ChatReply } from '@/services/chat/reply';
import { makeSlice } from '@/slices/makeSlice';
import { chatCalls } from './calls/chatCalls';
import type { ChatMessage, OpenQuestion } from './conversation/messages';

/**
 * The conversation with the plan's assistant. The device keeps only which one it is: what was said comes from the
 * service again.
 */
export const chatBot = makeSlice(
  'chatBot',
  {
    saves: ['sessionIDValue', 'chatbotConversationSessionId'],
    state: {
      /** The newest first. */
      chatConversation: [] as readonly ChatMessage[],
      sessionIDValue: '',
      /** The same conversation, as the assistant's platform names it. */
      chatbotConversationSessionId: '',
      asyncChatBotfetching: false,
      /** A question that the member has left half written. */
      typed: '',
      openQuestions: [] as readonly OpenQuestion[],
      /** The member has said something during this visit. */
      exitAlert: false,
      /** The message whose form waits for an answer, by its key. */
      openForm: undefined as number | undefined,
      /** The older conversation is open, which knows words, answers to press and links. */
      isOlder: false,
    },
    calls: chatCalls,
  },
  {
    updateChatConversation: 'chatConversation',
    changeExitAlert: 'exitAlert',
    changeOpenForm: 'openForm',
    changeIsOlder: 'isOlder',
    changeOpenQuestions: 'openQuestions',
    changeTyped: 'typed',
    /** What was asked in the last conversation is answered there. */
    sessionIdCapture: (id: string) => ({
      sessionIDValue: id,
      chatbotConversationSessionId: '',
      openQuestions: [],
    }),
    chatbotInitRequest: (_request: ChatSessionRequest) => ({ asyncChatBotfetching: true }),
    chatbotInitFailure: (_failure: string) => ({ asyncChatBotfetching: false }),
    chatbotInitSuccess: (reply: ChatReply | null) => {
      const val = reply?.data?.[0]?.val;
      const id =
        val && typeof val === 'object' && 'conversationSessionId' in val && val.conversationSessionId;
      return { chatbotConversationSessionId: id || '', asyncChatBotfetching: false };
    },
  },
);
