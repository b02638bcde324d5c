import { dashboard } from '@/member/dashboard';
import { holdUntil } from '@/member/payments/heldPayments';
import { getOnlyTransactionId } from '@/services/transaction';
import { ask } from '@/slices/flowMiddleware';
import { chatBot } from '../state';
import { openQuestion, postMessages, removeMessage, textsIn } from './converse';
import { DONE, feedbackMessage, IDLE } from './feedback';
import { inWords } from './inWords';
import { assistantMessage, type ChatMessage, errorMessage, type Question } from './messages';
import { messagesOf } from './messagesOf';
import { openSurvey } from './openSurvey';
import { type ChatStore, chatRequest } from './request';
import { initateTrackerHistory } from './session';
import { isFCRTrigger } from './survey';

/** After a payment, the amount due may have changed, which the home and the payments should show. */
const isAboutPaying = ({ getState }: ChatStore) =>
  chatBot.read(getState()).chatConversation.some(({ templateType }) => templateType === 'paymentMethod');

async function findAnswer(store: ChatStore, question: Question) {
  const request = chatBot.actions.actionChatBotRequest(await chatRequest(store, question));
  const outcome = await ask(store, request, { transactionId: question.transactionId });
  if (outcome.ended === 'void') return undefined;
  if (outcome.ended !== 'succeeded')
    return outcome.lacksRight ? [assistantMessage({ text: textsIn(store).noRight })] : [];
  const answer = messagesOf(outcome.answer);
  return chatBot.read(store.getState()).isOlder ? answer.map(inWords(textsIn(store))) : answer;
}

/** Shown when no answer arrives. */
function ownWords(store: ChatStore, question: Question) {
  const texts = textsIn(store);
  return question.message === DONE ? feedbackMessage(texts) : errorMessage(texts.chatError, question);
}

async function bringAnswer(store: ChatStore, question: Question, said: readonly ChatMessage[]) {
  const close = openQuestion(store);
  store.dispatch(chatBot.actions.changeExitAlert(true));
  postMessages(store, ...said);
  const isPaying = isAboutPaying(store);
  const asked = findAnswer(store, question);
  const answer = await (isPaying ? holdUntil(asked) : asked);
  const mark = close();
  if (!answer) return;
  // Also needed if the answer was lost or belongs to another conversation.
  if (isPaying) {
    store.dispatch(dashboard.actions.outdateBalance());
    store.dispatch(dashboard.actions.accountBalanceRequest({}));
  }
  if (!mark) return;
  // Nobody has asked this.
  if (!answer.length && question.message === IDLE) return postMessages(store);
  if (!answer.length) return postMessages(store, ownWords(store, question));
  if (mark.isOvertaken) return void initateTrackerHistory(store);
  postMessages(store, ...answer.filter(({ text }) => !isFCRTrigger(text)));
  if (answer.some(({ text }) => isFCRTrigger(text))) openSurvey(store);
}

/**
 * Adds the member's message and asks the assistant. The answer is shown once, wherever the member is by then. If none
 * arrives, the question can be asked again.
 */
export const askAssistant = (
  store: ChatStore,
  question: Omit<Question, 'transactionId'>,
  ...said: readonly ChatMessage[]
) => bringAnswer(store, { ...question, transactionId: getOnlyTransactionId() }, said);

/** Keeps the transaction id, so that anything already done isn't done twice. */
export function askAgain(store: ChatStore, message: ChatMessage) {
  if (!message.unanswered) return;
  removeMessage(store, message);
  return bringAnswer(store, message.unanswered, []);
}
