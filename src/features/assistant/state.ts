import type { ChatSessionRequest } from '@/services/chat/assistant';
import type { ChatReply } from '@/services/chat/reply';
import { makeSlice } from '@/slices/makeSlice';
import { chatCalls } from './calls/chatCalls';
import type { ChatMessage, OpenQuestion } from './conversation/messages';

/**
 * The conversation with the plan's assistant. The device stores only its id, and loads the messages from the service
 * again.
 */
export const chatBot = makeSlice(
  'chatBot',
  {
    saves: ['sessionIDValue', 'chatbotConversationSessionId'],
    state: {
      /** Newest first. */
      chatConversation: [] as readonly ChatMessage[],
      sessionIDValue: '',
      /** The same conversation's id on the assistant's platform. */
      chatbotConversationSessionId: '',
      asyncChatBotfetching: false,
      /** An unfinished question. */
      typed: '',
      openQuestions: [] as readonly OpenQuestion[],
      /** The member has written something during this visit. */
      exitAlert: false,
      /** The key of the message whose form is waiting for an answer. */
      openForm: undefined as number | undefined,
      /** The older conversation is open, which only supports text, replies and links. */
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
    /** Open questions belong to the previous conversation, so they are dropped. */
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
