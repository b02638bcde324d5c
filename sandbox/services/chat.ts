/*
 * Connects the chat window to the assistant and serves the documents it offers. `chatbotInit`
 * begins a conversation under a session ID, `chatBot` continues it, and the transcript and history
 * read it back by that ID. The other operations check members, take surveys and return ID cards,
 * statements or a doctor's pass.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { assistantOperations } from '../../src/services/chat/assistant';
import { chatOperations } from '../../src/services/member/chat';
import { answer, refuse } from '../answering';
import { begin, converse, historyOf } from '../assistant/conversation';
import { moreAbout, statementOf } from '../assistant/directAnswers';
import { checkMember, minutesLockedOut } from '../assistant/guests';
import { inOlderForm } from '../assistant/olderForm';
import { answerSurvey } from '../assistant/survey';
import { greet } from '../assistant/topics/talk';
import { transcriptPdf } from '../assistant/transcript';
import { languageIn } from '../care/asking';
import { providerOf } from '../care/providers';
import { careTeamFor } from '../care/team/careTeams';
import { brandOf } from '../members/brandOf';
import { cardsPdf } from '../members/idCards/drawCard';
import { contractOf, languageOf, openPlan } from '../members/openPlan';
import { cardsFor } from './idCard';
import { physicianPass } from './walletPass';

/** Answers to these questions take a moment, because something has to be looked up. */
const LOOKS_UP = /claim|reclam|doctor|m[eé]dico/i;
/**
 * In milliseconds. `chatBot` waits this long before it answers, for example, "Where is my claim?".
 */
const A_MOMENT = 900;

answer(assistantOperations, {
  chatbotInit: call => {
    const asking = {
      ...call,
      member: call.member,
      memory: call.memory,
      language: languageOf(call),
      text: '',
    };
    const { sessionId } = call.request;
    const [greeting] = greet(asking);
    // The conversation begins even without a greeting, with an empty history.
    begin(call, sessionId, greeting ? [greeting] : []);
    // The app gets the session ID with "K-" in front, while the conversation is kept under the
    // plain one. `chatBotTrackerHistory` removes the prefix again, so the two must change
    // together.
    return {
      data: greeting
        ? [{ ...greeting, val: { ...greeting.val, conversationSessionId: `K-${sessionId}` } }]
        : [],
    };
  },
  chatBot: async call => {
    const { message, language, sessionId, companyCode, UiCustomData: custom } = call.request;
    if (LOOKS_UP.test(message)) await wait(A_MOMENT);
    const asking = {
      member: call.member,
      memory: call.memory,
      language: languageIn(language),
      text: String(message ?? ''),
      custom: custom ?? undefined,
    };
    // Inside this handler, the name hides the imported `answer`.
    const answer = converse(asking, sessionId);
    // Only the newer conversation sends a company.
    return { data: [...(companyCode ? answer : inOlderForm(answer))] };
  },
  chatBotTranscript: call => ({
    data: transcriptPdf(historyOf(call, call.request.sessionId), call.member, {
      language: languageOf(call),
      offset: Number(call.context.req.query('utcOffset')),
    }),
  }),
  // Failures are acknowledged, but not recorded.
  trackFailure: () => ({}),
});

answer(chatOperations, {
  chatBotTrackerHistory: call => ({ data: historyOf(call, call.request.sessionId.replace(/^K-/, '')) }),
  chatBotMemberValidate: call => {
    // Asked before `checkMember`, so during a lockout even the right details aren't checked. The
    // status 429 comes with the minutes left to wait.
    const retryAfterMinutes = minutesLockedOut(call);
    return retryAfterMinutes
      ? call.context.json({ retryAfterMinutes }, 429)
      : checkMember(call, call.request);
  },
  chatBotSupportSurvey: call => answerSurvey(call.request, languageOf(call)),
  // The PDF travels inside JSON, so its bytes are sent as base64 text.
  chatBotIdCardPdfContent: call => ({
    data: { pdfBytes: cardsPdf(cardsFor(call), openPlan(call), languageOf(call)).toString('base64') },
  }),
  getProviderDetails: ({ request }) => moreAbout(request),
  getStatementBytes: call => statementOf(call, call.request),
  getPhysicianPass: call => {
    const { primaryCareProvider } = call.request.wcag;
    // The request only has the doctor's name. It is compared exactly with the physicians on the
    // member's care team, and the first match is used.
    const own = careTeamFor(call).team.physicians.map(({ key }) => providerOf(key));
    const physician = own.find(provider => provider?.name === primaryCareProvider);
    // The pass speaks in the plan's name, so it must be one of the member's own doctors.
    if (!physician) throw refuse(404, 'No doctor of this member');
    const image = physicianPass(physician, contractOf(call), brandOf(openPlan(call)?.contract));
    return { data: { image } };
  },
});
