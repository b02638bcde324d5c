import { useStore } from 'react-redux';
import type { QuickReply } from '@/services/chat/reply';
import type { ChatPcpRecord } from '@/services/chat/templates';
import { askAgain } from './askAssistant';
import { postHealthStatementSelection, postMakeMyPcpSelection, type StatementChoice } from './choices';
import { postSelectionErrorMessage } from './converse';
import type { ChatMessage } from './messages';
import { addActionToConversation, onQuickReply, onSend } from './say';

type Rest<F> = F extends (first: never, ...rest: infer R) => unknown ? R : never;

/** The actions that the member and the templates can take in the conversation. */
export function useChat() {
  const store = useStore<object>();
  return {
    onSend: (text: string) => onSend(store, text),
    onQuickReply: (reply: Pick<QuickReply, 'value'> & Partial<QuickReply>) => onQuickReply(store, reply),
    askAgain: (message: ChatMessage) => askAgain(store, message),
    /** Sends the answer from a form. */
    addActionToConversation: (...answer: Rest<typeof addActionToConversation>) =>
      addActionToConversation(store, ...answer),
    postMakeMyPcpSelection: (provider: ChatPcpRecord) => postMakeMyPcpSelection(store, provider),
    postHealthStatementSelection: (choice: StatementChoice) => postHealthStatementSelection(store, choice),
    /** Shows an error as a message from the assistant. */
    postSelectionErrorMessage: (text: string) => postSelectionErrorMessage(store, text),
  };
}
