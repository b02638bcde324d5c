import type { SupportSurveyRequest } from '@/services/member/chat';
import { ask } from '@/slices/flowMiddleware';
import { chatBot } from '../state';
import { openQuestion, postMessages } from './converse';
import { deviceOfMessage } from './device';
import { assistantMessage, type ChatMessage, rightMessage } from './messages';
import type { ChatStore } from './request';
import { type createCustomData, isValidFCRMeta } from './survey';

type SurveyData = Omit<SupportSurveyRequest, 'device'>;

/** The survey's question, or the text that ends it. Shows nothing for any other answer. */
function messagesOf(survey: unknown, { actionType }: SurveyData): ChatMessage[] {
  if (actionType === 'createSession')
    return isValidFCRMeta(survey)
      ? [assistantMessage({ metaInfo: survey, templateType: 'supportSurvey' })]
      : [];
  if (typeof survey === 'string' && survey) return [assistantMessage({ text: survey })];
  console.warn('Somthing has went very wrong with Support Survey');
  return [];
}

async function addActionToSupportSurvey(store: ChatStore, data: SurveyData, ...said: ChatMessage[]) {
  const close = openQuestion(store);
  postMessages(store, ...said);
  const answers: ChatMessage[] = [];
  const device = await deviceOfMessage();
  await ask(
    store,
    chatBot.actions.actionChatBotSupportSurveyRequest({
      req: { device, ...data },
      onSuccess: survey => answers.push(...messagesOf(survey, data)),
      onFailure: reason => console.warn('support survey failure', reason),
    }),
  );
  if (close()) postMessages(store, ...answers);
}

/** Asks the member whether the assistant has helped. */
export const openSurvey = (store: ChatStore) =>
  addActionToSupportSurvey(store, {
    sessionId: chatBot.read(store.getState()).sessionIDValue,
    actionType: 'createSession',
    selfServiceId: '',
    done: false,
    responses: {},
  });

export const onPressFCRSurvey = (
  store: ChatStore,
  answer: ReturnType<typeof createCustomData>,
  choice: string,
) => addActionToSupportSurvey(store, answer, rightMessage(choice));
