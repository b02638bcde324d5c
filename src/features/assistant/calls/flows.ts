import { chatOperations } from '@/services/member/chat';
import type { ServiceResponse } from '@/services/response';
import { flow, VOID } from '@/slices/flowMiddleware';
import { extractSurveyData } from '../conversation/survey';
import { chatBot } from '../state';
import { isKnownFailure, unexpectedText } from './failures';

const { actions } = chatBot;

/** The service reports a refusal in the body of an otherwise successful response. */
const isRefused = ({ data }: ServiceResponse<{ validation?: string }>) => data?.validation === 'failed';

// The back end's reports recognise these texts by their exact endings and spellings.
const TROUBLE = "Oops! Looks like we're having trouble with your request. Please try again later. ";
const SURVEY_TROUBLE = "Oops! Looks like we're having trouble with your request. Plese try again later. ";

/** Checks the member whom a guest wants to pay for. */
flow(
  actions.actionChatBotMemberValidateRequest,
  async ({ onSuccess, onFailure, ...request }, { send, dispatch, isCurrent }) => {
    const response = await send(chatOperations.chatBotMemberValidate, request);
    if (!isCurrent()) return VOID;
    const { data: body } = response;
    const [found] = body?.data ?? [];
    // Without a name in the answer, no member was found.
    if (response.ok && !isRefused(response) && found) {
      const { customerId, contractId, dateOfBirth } = found;
      onSuccess({ customerId, contractId, dateOfBirth, isSpouse: body?.isSpouse });
      dispatch(actions.actionChatBotMemberValidateSuccess(body));
      return { ended: 'succeeded', answer: body };
    }
    const isRefusal = isRefused(response) && !isKnownFailure(response);
    const text = isKnownFailure(response) ? TROUBLE : unexpectedText(response);
    const { statusCode, errMessage } = body ?? {};
    const failure = isRefusal
      ? `{"validation":"failed", "statusCode":"${statusCode}", "errMessage":"${errMessage}"}`
      : text;
    onFailure(isRefusal ? statusCode : text);
    dispatch(actions.actionChatBotMemberValidateFailure(failure));
    return { ended: 'failed', failure };
  },
);

/** Starts a survey, or sends an answer to it. */
flow(
  actions.actionChatBotSupportSurveyRequest,
  async ({ req, onSuccess, onFailure }, { send, dispatch, isCurrent }) => {
    const response = await send(chatOperations.chatBotSupportSurvey, req);
    if (!isCurrent()) return VOID;
    if (response.ok && !isRefused(response)) {
      onSuccess(extractSurveyData(response.data));
      dispatch(actions.actionChatBotSupportSurveySuccess(response.data));
      return { ended: 'succeeded', answer: response.data };
    }
    const failure = isKnownFailure(response) ? SURVEY_TROUBLE : unexpectedText(response);
    onFailure(failure);
    dispatch(actions.actionChatBotSupportSurveyFailure(failure));
    return { ended: 'failed', failure };
  },
);
