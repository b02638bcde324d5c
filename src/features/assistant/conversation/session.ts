import { idCard } from '@/features/idCard/state';
import { newSessionId } from '@/services/transaction';
import { settings } from '@/session/settings';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { chatBot } from '../state';
import { postMessages, replaceMessages } from './converse';
import { messagesOf } from './messagesOf';
import { type ChatStore, sessionRequest } from './request';

const { actions } = chatBot;

/** Every conversation starts with a greeting, so an empty one means that loading failed. */
const saidIn = (outcome: Outcome) => (outcome.ended === 'succeeded' ? messagesOf(outcome.answer) : []);

/** Starts a new conversation. Resolves to whether the assistant is available. */
export async function resetChatBot(store: ChatStore): Promise<boolean> {
  const sessionId = newSessionId();
  replaceMessages(store, []);
  store.dispatch(actions.sessionIdCapture(sessionId));
  store.dispatch(actions.changeExitAlert(false));
  // The templates need the ID cards.
  store.dispatch(idCard.actions.idCardRequest({}));
  const outcome = await ask(store, actions.chatbotInitRequest(await sessionRequest(sessionId)));
  // Another conversation has started since, and has its own greeting.
  if (chatBot.read(store.getState()).sessionIDValue !== sessionId) return true;
  const greeting = saidIn(outcome);
  if (!greeting.length) return false;
  store.dispatch(settings.actions.changeLanguageChanged(false));
  postMessages(store, ...greeting);
  return true;
}

/** Loads the conversation so far. Resolves to whether that succeeded. */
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

/**
 * Whether the last conversation can continue. It can't if the member has changed the language since, or if it never
 * started.
 */
export function isGoingOn({ getState }: Pick<ChatStore, 'getState'>) {
  const { sessionIDValue, chatbotConversationSessionId } = chatBot.read(getState());
  const { languageChanged } = settings.read(getState());
  return sessionIDValue !== '' && chatbotConversationSessionId !== '' && !languageChanged;
}
