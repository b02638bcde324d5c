/*
 * Runs a survey of one question in two steps. Nothing is remembered between them: the type of the
 * request alone tells whether to ask or to close, and the closing words depend on the answer that
 * comes with it.
 */
import type { FcrSurveyMeta } from '../../src/services/chat/templates';
import type { SupportSurveyRequest } from '../../src/services/member/chat';
import type { Language } from '../../src/services/member/session';
import { phones } from '../../src/texts/phones';
import { words } from '../words';

const { memberServices } = phones;

const question = (language: Language, sessionId: string): FcrSurveyMeta => ({
  sessionId: `S-${sessionId}`,
  embeddedData: { selfServiceId: 'chat' },
  questions: [
    {
      questionId: 'solved',
      display: words('Is your question *settled*?', '¿Se *resolvió* su pregunta?')[language],
      choices: [
        { choiceId: 'yes', display: words('Yes', 'Sí')[language] },
        { choiceId: 'no', display: words('Not yet', 'Todavía no')[language] },
      ],
    },
  ],
});

/**
 * The names "solved" and "yes" must stay the same as the IDs in the question above. No answer at
 * all counts as "not yet", so the member gets the phone number.
 */
const isSettled = ({ responses }: SupportSurveyRequest) => Boolean(responses.solved?.yes);

/** The first request gets the question, the next one a few closing words. */
export function answerSurvey(request: SupportSurveyRequest, language: Language) {
  // The question travels as JSON text inside "val", while the closing words below are plain text.
  if (request.actionType === 'createSession')
    return { data: [{ val: JSON.stringify(question(language, request.sessionId)) }] };
  const closing = isSettled(request)
    ? words('Glad to hear it. Thank you!', 'Me alegro. ¡Gracias!')
    : words(
        `Then let one of us help: ${memberServices.number}, ${memberServices.hours.en}`,
        `Entonces deje que uno de nosotros le ayude: ${memberServices.number}, ${memberServices.hours.es}`,
      );
  return { data: [{ val: closing[language] }] };
}
