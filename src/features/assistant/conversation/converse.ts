import { getLanguageContent } from '@/member/texts';
import { chatBot } from '../state';
import { type ChatMessage, errorMessage, type OpenQuestion, waitId, waitMessage } from './messages';
import type { ChatStore } from './request';

export const textsIn = ({ getState }: Pick<ChatStore, 'getState'>) => getLanguageContent(getState()).chatBot;

const conversationIn = ({ getState }: ChatStore) => chatBot.read(getState()).chatConversation;

const show = ({ dispatch }: ChatStore, messages: readonly ChatMessage[]) =>
  dispatch(chatBot.actions.updateChatConversation(messages));

const openIn = ({ getState }: ChatStore) => chatBot.read(getState()).openQuestions;

const changeOpen = ({ dispatch }: ChatStore, questions: readonly OpenQuestion[]) =>
  dispatch(chatBot.actions.changeOpenQuestions(questions));

let asked = 0;

/** Shows that the assistant is writing until this question is answered. */
export function openQuestion(store: ChatStore) {
  asked += 1;
  const id = asked;
  changeOpen(store, [...openIn(store), { id, isOvertaken: false }]);
  /** Returns the question, or undefined if a new conversation has started since. */
  return function close(): OpenQuestion | undefined {
    const questions = openIn(store);
    changeOpen(
      store,
      questions.filter(question => question.id !== id),
    );
    return questions.find(question => question.id === id);
  };
}

const isPassing = ({ _id, unanswered }: ChatMessage) => _id === waitId && !unanswered;

/** Adds these messages in order. They replace the notes that the assistant is writing, or that something went wrong. */
export function postMessages(store: ChatStore, ...said: readonly ChatMessage[]) {
  const others = conversationIn(store).filter(message => !isPassing(message));
  const waiting = openIn(store).length ? [waitMessage(textsIn(store).typing)] : [];
  show(store, [...waiting, ...[...said].reverse(), ...others]);
}

export const removeMessage = (store: ChatStore, { key }: ChatMessage) =>
  show(
    store,
    conversationIn(store).filter(message => message.key !== key),
  );

/** Replaces the messages by those of another conversation, or by the service's copy of this one. */
export function replaceMessages(store: ChatStore, said: readonly ChatMessage[]) {
  changeOpen(
    store,
    openIn(store).map(({ id }) => ({ id, isOvertaken: true })),
  );
  show(store, []);
  if (said.length) postMessages(store, ...said);
}

/** The service has the whole conversation, so only the newest message is needed here. */
export const keepNewest = (store: ChatStore) => show(store, conversationIn(store).slice(0, 1));

/** For templates whose own requests failed. */
export const postSelectionErrorMessage = (store: ChatStore, text: string) =>
  postMessages(store, errorMessage(text));
