import { idCard } from '@/features/idCard/state';
import { settings } from '@/session/settings';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { chatBot } from '../state';
import { postMessages, replaceMessages } from './converse';
import { messagesOf } from './messagesOf';
import { type ChatStore, sessionRequest } from './request';

const { actions } = chatBot;

export const newSessionId = () => `${Math.round(Date.now() / 1000)}-${Math.random()}`;

/** A conversation has at least its greeting: without one, nothing has come. */
const saidIn = (outcome: Outcome) => (outcome.ended === 'succeeded' ? messagesOf(outcome.answer) : []);

/** Starts a conversation anew. Resolves to whether the assistant is there. */
export async function resetChatBot(store: ChatStore): Promise<boolean> {
  const sessionId = newSessionId();
  replaceMessages(store, []);
  store.dispatch(actions.sessionIdCapture(sessionId));
  store.dispatch(actions.changeExitAlert(false));
  // The templates show them.
  store.dispatch(idCard.actions.idCardRequest({}));
  const outcome = await ask(store, actions.chatbotInitRequest(await sessionRequest(sessionId)));
  // The next one has a greeting of its own.
  if (chatBot.read(store.getState()).sessionIDValue !== sessionId) return true;
  const greeting = saidIn(outcome);
  if (!greeting.length) return false;
  store.dispatch(settings.actions.changeLanguageChanged(false));
  postMessages(store, ...greeting);
  return true;
}

/** Loads what was said so far. Resolves to whether it came. */
export async function initateTrackerHistory(store: ChatStore): Promise<boolean> {
  const { chatbotConversationSessionId, sessionIDValue } = chatBot.read(store.getState());
  const request = await sessionRequest(chatbotConversationSessionId);
  const outcome = await ask(store, actions.chatbotTrackerHistoryRequest(request));
  if (chatBot.read(store.getState()).sessionIDValue !== sessionIDValue) return true;
  const said = saidIn(outcome);
  if (!said.length) return false;
  replaceMessages(store, said);
  return true;
}

/** A conversation goes on, unless the member speaks another language since. One that never began begins. */
export function isGoingOn({ getState }: Pick<ChatStore, 'getState'>) {
  const { sessionIDValue, chatbotConversationSessionId } = chatBot.read(getState());
  const { languageChanged } = settings.read(getState());
  return sessionIDValue !== '' && chatbotConversationSessionId !== '' && !languageChanged;
}
