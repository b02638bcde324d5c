import { idCard } from '@/features/idCard/state';
import { newSessionId } from '@/services/transaction';
import { settings } from '@/session/settings';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { chatBot } from '../state';
import { postMessages, replaceMessages } from './converse';
import type { ChatMessage } from './messages';
import { messagesOf } from './messagesOf';
import { type ChatStore, sessionRequest } from './request';
import { isFCRTrigger } from './survey';

const { actions } = chatBot;

type State = 'shown' | 'failed' | 'refused';

function readIn(outcome: Outcome): { said: ChatMessage[]; state: State } {
  const all = outcome.ended === 'succeeded' ? messagesOf(outcome.answer) : [];
  const said = all.filter(({ text }) => !isFCRTrigger(text));
  const lacksRight = 'lacksRight' in outcome && outcome.lacksRight;
  // Every conversation starts with a greeting, so an empty one means that loading failed.
  return { said, state: said.length ? 'shown' : lacksRight ? 'refused' : 'failed' };
}

/** Starts a new conversation. Resolves to `shown` if the assistant is available. */
export async function resetChatBot(store: ChatStore): Promise<State> {
  const sessionId = newSessionId();
  replaceMessages(store, []);
  store.dispatch(actions.sessionIdCapture(sessionId));
  store.dispatch(actions.changeExitAlert(false));
  // The templates need the ID cards.
  store.dispatch(idCard.actions.idCardRequest({}));
  const outcome = await ask(store, actions.chatbotInitRequest(await sessionRequest(sessionId)));
  // Another conversation has started since, and has its own greeting.
  if (chatBot.read(store.getState()).sessionIDValue !== sessionId) return 'shown';
  const { said, state } = readIn(outcome);
  if (state !== 'shown') return state;
  store.dispatch(settings.actions.changeLanguageChanged(false));
  postMessages(store, ...said);
  return state;
}

/** Loads the conversation so far. Resolves to `shown` if that succeeded. */
export async function initateTrackerHistory(store: ChatStore): Promise<State> {
  const { chatbotConversationSessionId, sessionIDValue } = chatBot.read(store.getState());
  const request = await sessionRequest(chatbotConversationSessionId);
  const outcome = await ask(store, actions.chatbotTrackerHistoryRequest(request));
  if (chatBot.read(store.getState()).sessionIDValue !== sessionIDValue) return 'shown';
  const { said, state } = readIn(outcome);
  if (state === 'shown') replaceMessages(store, said);
  return state;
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
