import { getLanguageContent } from '@/member/texts';
import { chatBot } from '../state';
import { type ChatMessage, errorMessage, waitId, waitMessage } from './messages';
import type { ChatStore } from './request';

export const textsIn = ({ getState }: Pick<ChatStore, 'getState'>) => getLanguageContent(getState()).chatBot;

const conversationIn = ({ getState }: ChatStore) => chatBot.read(getState()).chatConversation;

const show = ({ dispatch }: ChatStore, messages: readonly ChatMessage[]) =>
  dispatch(chatBot.actions.updateChatConversation(messages));

interface OpenQuestion {
  /** The whole conversation was asked for since: its answer comes with that. */
  isOvertaken: boolean;
}

const open = new Set<OpenQuestion>();

/** For as long as a question is open, the assistant is shown to be writing. */
export function openQuestion() {
  const question: OpenQuestion = { isOvertaken: false };
  open.add(question);
  return { question, close: () => open.delete(question) };
}

const isPassing = ({ _id, unanswered }: ChatMessage) => _id === waitId && !unanswered;

/** Adds what was said, in this order. The marks of writing and of what went wrong give way to it. */
export function postMessages(store: ChatStore, ...said: readonly ChatMessage[]) {
  const others = conversationIn(store).filter(message => !isPassing(message));
  const waiting = open.size ? [waitMessage(textsIn(store).typing)] : [];
  show(store, [...waiting, ...[...said].reverse(), ...others]);
}

export const removeMessage = (store: ChatStore, { key }: ChatMessage) =>
  show(
    store,
    conversationIn(store).filter(message => message.key !== key),
  );

/** Puts another conversation in the place of this one, or the same as the service knows it. */
export function replaceMessages(store: ChatStore, said: readonly ChatMessage[]) {
  for (const question of open) question.isOvertaken = true;
  show(store, []);
  if (said.length) postMessages(store, ...said);
}

/** What was said is with the service: here its end will do. */
export const keepNewest = (store: ChatStore) => show(store, conversationIn(store).slice(0, 1));

/** For templates whose own request failed. */
export const postSelectionErrorMessage = (store: ChatStore, text: string) =>
  postMessages(store, errorMessage(text));
