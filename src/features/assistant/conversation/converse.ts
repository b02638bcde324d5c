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

/** For as long as a question of this conversation is open, the assistant is shown to be writing. */
export function openQuestion(store: ChatStore) {
  asked += 1;
  const id = asked;
  changeOpen(store, [...openIn(store), { id, isOvertaken: false }]);
  /** Gives the question back, unless another conversation has begun since. */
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

/** Adds what was said, in this order. The marks of writing and of what went wrong give way to it. */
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

/** Puts another conversation in the place of this one, or the same as the service knows it. */
export function replaceMessages(store: ChatStore, said: readonly ChatMessage[]) {
  changeOpen(
    store,
    openIn(store).map(({ id }) => ({ id, isOvertaken: true })),
  );
  show(store, []);
  if (said.length) postMessages(store, ...said);
}

/** What was said is with the service: here its end will do. */
export const keepNewest = (store: ChatStore) => show(store, conversationIn(store).slice(0, 1));

/** For templates whose own request failed. */
export const postSelectionErrorMessage = (store: ChatStore, text: string) =>
  postMessages(store, errorMessage(text));
